import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { OverlayLayer } from '@/widgets/overlay';

import { hideSheet, Sheet, showSheet } from '.';

const mockSheet = { show: jest.fn(), hide: jest.fn() };
let mockClosed = () => {};
jest.mock('react-native-actions-sheet', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    __esModule: true,
    default: function ActionSheet({ ref, onClose, children }: any) {
      useImperativeHandle(ref, () => mockSheet, []);
      mockClosed = onClose;
      return children;
    },
  };
});

const drawn = () =>
  render(
    <>
      <Sheet<string> id="files">{(payload) => <Text>{payload}</Text>}</Sheet>
      <OverlayLayer />
    </>,
  );

/** Whether whoever waits for the sheet to go may go on. */
async function isGone(hiding: Promise<void>) {
  let gone = false;
  void hiding.then(() => (gone = true));
  await act(async () => {});
  return gone;
}

test('whoever hides a sheet goes on once it has gone', async () => {
  drawn();
  act(() => showSheet('files', 'Pick one'));
  expect(screen.getByText('Pick one')).toBeTruthy();
  const hiding = hideSheet('files');
  expect(await isGone(hiding)).toBe(false);
  act(() => mockClosed());
  expect(await isGone(hiding)).toBe(true);
  expect(screen.queryByText('Pick one')).toBeNull();
});

test('nobody waits for a sheet whose screen has closed', async () => {
  const { unmount } = drawn();
  act(() => showSheet('files', 'Pick one'));
  const hiding = hideSheet('files');
  unmount();
  expect(await isGone(hiding)).toBe(true);
});

test('a sheet that is hidden before it is drawn stays away', async () => {
  drawn();
  await act(async () => {
    showSheet('files', 'Pick one');
    await hideSheet('files');
  });
  expect(screen.queryByText('Pick one')).toBeNull();
});
