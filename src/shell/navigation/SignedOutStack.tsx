import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { StackParams } from '@/core/navigation';
import { useStore } from '@/core/store';

import { WebViewScreen } from '../WebViewScreen';

import { headerDefaults, webPageOptions } from './headerOptions';
import { rowsOf, signedOutScreens } from './routeTable';
import { screenLayout } from './screenLayout';
import { startsAnew } from './startsAnew';

const Stack = createNativeStackNavigator<StackParams>();

export function SignedOutStack() {
  const paused = useStore((state) => state.suspendedArtist);
  return (
    <Stack.Navigator
      initialRouteName={paused ? 'SuspendedArtist' : 'Welcome'}
      UNSTABLE_router={startsAnew}
      screenLayout={screenLayout}
      screenOptions={{ ...headerDefaults, headerShown: false }}
    >
      {rowsOf(signedOutScreens).map(([name, { getComponent }]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} />
      ))}
      <Stack.Screen
        name="WebViewScreen"
        getComponent={() => WebViewScreen}
        options={(screen) => ({ ...webPageOptions(false)(screen), headerShown: true })}
      />
    </Stack.Navigator>
  );
}
