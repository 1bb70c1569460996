import { renderHook } from '@testing-library/react-native';

import { useSystemBack } from './useSystemBack';

const mockScreen = { setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => mockScreen,
}));

test('a swipe leaves the screen only while nothing is open in it', () => {
  const { rerender } = renderHook((open: boolean) => useSystemBack(open, () => {}), {
    initialProps: true,
  });
  expect(mockScreen.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  rerender(false);
  expect(mockScreen.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });
});
