import { fireEvent, render, screen } from '@testing-library/react-native';

import { BusyButton } from './BusyButton';

test.each([
  { state: {}, presses: 1 },
  { state: { busy: true }, presses: 0 },
  { state: { disabled: true }, presses: 0 },
])('with $state a press counts $presses times', ({ state, presses }) => {
  const onPress = jest.fn();
  render(<BusyButton label="Send" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a busy button says so and shows no label', () => {
  render(<BusyButton label="Send" busy onPress={() => {}} />);
  expect(screen.getByRole('button', { name: 'Send', busy: true })).toBeTruthy();
  expect(screen.queryByText('Send')).toBeNull();
});
