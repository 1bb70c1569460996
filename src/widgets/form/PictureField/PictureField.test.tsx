import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ShowMessage } from '@/core/notices';
import { getState } from '@/core/store';
import { mayReadPhotos } from '@/device/fileAccess';
import { pickPhoto, takePhoto } from '@/device/photos';
import { OverlayLayer } from '@/widgets/overlay';

import { PictureField } from '.';

jest.mock('@/core/hooks', () => ({ useSend: () => [(task: () => unknown) => task()] }));
jest.mock('@/device/fileAccess', () => ({
  mayTakePhotos: jest.fn(async () => true),
  mayReadPhotos: jest.fn(async () => true),
}));
jest.mock('@/device/photos', () => ({ takePhoto: jest.fn(), pickPhoto: jest.fn() }));
jest.mock('react-native-actions-sheet', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    __esModule: true,
    ScrollView: View,
    default: function ActionSheet({ ref, onClose, children }: any) {
      useImperativeHandle(ref, () => ({ show() {}, hide: () => onClose() }), [onClose]);
      return children;
    },
  };
});

const crop = { width: 1000, height: 1000, frame: 'circle' } as const;
const file = (size: number) => ({ name: 'a.jpg', type: 'jpg', size, uri: 'file:///a.jpg' });
const onChange = jest.fn();
const said = jest.spyOn(ShowMessage, 'message').mockImplementation(() => {});

async function choose(way: string, props = {}) {
  render(
    <>
      <PictureField label="Photo" value={undefined} onChange={onChange} crop={crop} limit={2} {...props} />
      <OverlayLayer />
    </>,
  );
  fireEvent.press(screen.getByLabelText('Photo'));
  await act(async () => fireEvent.press(screen.getByText(way)));
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['Pick From Gallery', 2_097_152, true],
  ['Pick From Gallery', 2_097_153, false],
  ['Open Camera', 9_000_000, true],
])('%s, %d bytes: taken %s', async (way, size, taken) => {
  jest.mocked(takePhoto).mockResolvedValue(file(size));
  jest.mocked(pickPhoto).mockResolvedValue(file(size));
  await choose(way);
  expect(onChange.mock.calls).toEqual(taken ? [[{ uri: 'file:///a.jpg', file: file(size) }]] : []);
  expect(said.mock.calls).toEqual(taken ? [] : [['Files should be less than 2 MB']]);
});

test('without permission nothing opens but the way to the settings', async () => {
  jest.mocked(mayReadPhotos).mockResolvedValueOnce(false);
  await choose('Pick From Gallery');
  expect(pickPhoto).not.toHaveBeenCalled();
  expect(said).toHaveBeenCalledWith('Grant Storage Permission to select file');
  expect(getState().showPermissionSettingsModal).toBe(true);
});
