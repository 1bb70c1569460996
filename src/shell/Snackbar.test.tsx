import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ShowMessage } from '@/core/notices';
import { store } from '@/core/store';

import { Snackbar } from './Snackbar';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const turn = (detail: string) => act(() => void dispatchEvent(new CustomEvent('appstate', { detail })));

test('what is told while the app is away is there on return, and is read as long as any other', () => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <Snackbar />
    </Provider>,
  );
  turn('background');
  act(() => ShowMessage.message('The picture could not be sent'));
  act(() => jest.advanceTimersByTime(60_000));
  turn('active');
  act(() => jest.advanceTimersByTime(3000));
  screen.getByText('The picture could not be sent');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('alert')).toBeNull();
  jest.useRealTimers();
});
