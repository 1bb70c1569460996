import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { OverlayLayer } from '@/widgets/overlay';

import { hideSheet, Menu, Sheet, showSheet } from '.';

const mockSheet = { show: jest.fn(), hide: jest.fn() };
let mockClosed = () => {};
jest.mock('react-native-actions-sheet', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    __esModule: true,
    ScrollView: jest.requireActual('react-native').ScrollView,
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
      <Sheet<string> id="files" label="Files">
        {(payload) => <Text>{payload}</Text>}
      </Sheet>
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

test('an entry of a menu acts once, after the sheet has gone', async () => {
  const chosen: string[] = [];
  const entry = (label: string, applies = true) =>
    applies && { label, onPress: () => void chosen.push(label) };
  render(
    <>
      <Menu<boolean> id="offer" entries={(paid) => [entry('View'), entry('Edit', !paid), entry('Delete')]} />
      <OverlayLayer />
    </>,
  );
  act(() => showSheet('offer', true));
  expect(screen.queryByText('Edit')).toBeNull();
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('View'));
  await act(async () => {});
  expect(chosen).toEqual([]);
  await act(async () => mockClosed());
  expect(chosen).toEqual(['Delete']);
});
