/*
 * Checks how long `Snackbar` keeps a notice: its time runs only while the app is active, and a
 * complaint leaves early with its form. Notices go in through `ShowMessage`, as in the app, and
 * fake timers move the clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { leaveComplaint, markPress, ShowMessage } from '@/core/notices';
import { store } from '@/core/store';

import { Snackbar } from './Snackbar';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const shown = () =>
  render(
    <Provider store={store}>
      <Snackbar />
    </Provider>,
  );
/**
 * Within `act`, so that the bar has rendered with the new state before the test goes on.
 */
const turn = (detail: string) => act(() => void dispatchEvent(new CustomEvent('appstate', { detail })));

test('what is told while the app is away is there on return, and is read as long as any other', () => {
  jest.useFakeTimers();
  shown();
  turn('background');
  act(() => ShowMessage.message('The picture could not be sent'));
  // Far more than the 4000 ms of a notice: had its time run in the background, it would be gone by
  // now.
  act(() => jest.advanceTimersByTime(60_000));
  turn('active');
  // 3000 of the 4000 ms since the return: still there. The 1000 below complete them.
  act(() => jest.advanceTimersByTime(3000));
  screen.getByText('The picture could not be sent');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('alert')).toBeNull();
  jest.useRealTimers();
});

test('what a press complains of goes with the form that it was pressed in; news stays', () => {
  jest.useFakeTimers();
  shown();
  const tell = (text: string, isComplaint: boolean) =>
    act(() => {
      // Makes the message that follows a complaint; without it the text counts as news.
      if (isComplaint) markPress();
      ShowMessage.message(text);
      // A dialog may close as it complains.
      leaveComplaint();
    });
  tell('Please enter a name', true);
  screen.getByText('Please enter a name');
  act(() => jest.advanceTimersByTime(500));
  // The same call inside `tell` came right with the message and left it standing; half a second
  // later it takes the complaint away.
  act(leaveComplaint);
  expect(screen.queryByRole('alert')).toBeNull();
  tell('Saved', false);
  act(() => jest.advanceTimersByTime(500));
  // The same steps as above, but with no press marked, so the notice stays.
  act(leaveComplaint);
  screen.getByText('Saved');
  jest.useRealTimers();
});
