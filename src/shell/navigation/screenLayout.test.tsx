import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { crashReporter } from '@/device/crashReporter';

import { screenLayout } from './screenLayout';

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
