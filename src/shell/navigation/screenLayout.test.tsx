import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { crashReporter } from '@/device/crashReporter';
import { platform } from '@/device/platform';
import { FootButtons } from '@/widgets';

import { pageLayout, screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator();

function List() {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  return <Text onPress={() => navigate('Order')}>All orders</Text>;
}

test('a screen that fails says so, can be tried again, and leads back', () => {
  const reported = jest.spyOn(crashReporter, 'report');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let name: unknown = 2024;
  const Order = () => <Text>{(name as string).trim()}</Text>;
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Order" component={Order} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('All orders'));
  expect(screen.getByText('This page could not be shown.')).toBeTruthy();
  expect(String(reported.mock.calls[0][0])).toMatch('trim is not a function');
  fireEvent.press(screen.getByText('Go back'));
  expect(screen.queryByText('This page could not be shown.')).toBeNull();

  fireEvent.press(screen.getByText('All orders'));
  name = 'Bakery wall';
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Bakery wall')).toBeTruthy();
});

test('a page ends above the phone’s bar, but its buttons reach down to the edge', () => {
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  const drawn = (hasButton: boolean) => (
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Form" layout={pageLayout}>
            {() =>
              hasButton ? <FootButtons main={{ label: 'Save', onPress() {} }} /> : <Text>Loading</Text>
            }
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
  const gaps = () =>
    screen.UNSAFE_root.findAll(
      ({ type, props }) =>
        typeof type === 'string' && StyleSheet.flatten(props.style)?.paddingBottom === insets.bottom,
    ).length;
  const { rerender } = render(drawn(false));
  expect(gaps()).toBe(1);
  rerender(drawn(true));
  expect(gaps()).toBe(platform === 'android' ? 1 : 0);
});
