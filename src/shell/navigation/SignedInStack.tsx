import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { StackParams } from '@/core/navigation';
import { OrderConversation } from '@/screens/conversation';
import { JobDetails, JobDetailsTitle } from '@/screens/jobs';

import { renderRightHeader, SupportButton } from '../headers';
import { WebViewScreen } from '../WebViewScreen';

import { headerDefaults, webPageOptions } from './headerOptions';
import { orderConversationOptions } from './orderHeader';
import { rowsOf, signedInScreens, signedOutScreens, type Screen } from './routeTable';
import { pageLayout, screenLayout } from './screenLayout';
import { startsAnew } from './startsAnew';
import { TabNavigation } from './TabNavigation';

const FROM_OPENER = 'routes';

/** Screens outside the tables. */
const otherTitles: Record<string, string> = {
  Dashboard: 'Dashboard',
  Order: 'Orders',
  OpenJob: 'Open Jobs',
  Profile: 'You',
  More: 'More',
  OrderConversation: 'Order',
  JobDetails: 'Job Details',
};

const screens: Record<string, Screen<unknown>> = { ...signedInScreens, ...signedOutScreens };

function titleOf({ name, params }: { name: string; params?: object }) {
  const title = screens[name]?.title ?? otherTitles[name] ?? name;
  return title === FROM_OPENER ? ((params as { title?: string } | undefined)?.title ?? '') : title;
}

const Stack = createNativeStackNavigator<StackParams>();

export function SignedInStack() {
  return (
    <Stack.Navigator
      initialRouteName="TabNavigation"
      UNSTABLE_router={startsAnew}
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
