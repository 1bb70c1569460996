import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { StackParams } from '@/core/navigation';
import { OrderConversation } from '@/screens/conversation';
import { JobDetails, JobDetailsTitle } from '@/screens/jobs';

import { renderRightHeader, SupportButton } from '../headers';
import { WebViewScreen } from '../WebViewScreen';

import { headerDefaults, webPageOptions } from './headerOptions';
import { orderConversationOptions } from './orderHeader';
import { rowsOf, signedInScreens } from './routeTable';
import { pageLayout, screenLayout } from './screenLayout';
import { TabNavigation } from './TabNavigation';
import { titleOf } from './titles';

const Stack = createNativeStackNavigator<StackParams>();

export function SignedInStack() {
  return (
    <Stack.Navigator
      initialRouteName="TabNavigation"
      screenLayout={screenLayout}
      screenOptions={headerDefaults}
    >
      <Stack.Screen name="TabNavigation" component={TabNavigation} options={{ headerShown: false }} />
      <Stack.Screen
        name="OrderConversation"
        getComponent={() => OrderConversation}
        options={orderConversationOptions}
      />
      <Stack.Screen
        name="JobDetails"
        component={JobDetails}
        options={({ route }) => ({
          title: titleOf(route),
          headerTitle: () => <JobDetailsTitle route={route} />,
          headerRight: () => <SupportButton />,
        })}
      />
      {rowsOf(signedInScreens).map(
        ([name, { getComponent, headerShown, rightHeaderType, animationEnabled, swipesBack }]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            layout={pageLayout}
            options={({ route }) => ({
              title: titleOf(route),
              headerShown,
              gestureEnabled: swipesBack,
              animation: animationEnabled === false ? 'none' : 'default',
              headerRight: rightHeaderType ? () => renderRightHeader(rightHeaderType, route) : undefined,
            })}
          />
        ),
      )}
      <Stack.Screen name="WebViewScreen" getComponent={() => WebViewScreen} options={webPageOptions(true)} />
    </Stack.Navigator>
  );
}
