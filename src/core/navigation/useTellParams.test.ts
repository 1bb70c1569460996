import { renderHook } from '@testing-library/react-native';

import { useTellParams } from './useTellParams';

const mockShown = { key: 'a', params: { orderId: 5004 } };
const mockNow = { key: 'a', params: { orderId: '5004' } };
const mockSetParams = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useRoute: () => mockShown,
  useNavigation: () => ({ getState: () => ({ routes: [mockNow] }), setParams: mockSetParams }),
}));

test('a client’s name goes to the header of their own order only, whichever is being drawn', () => {
  const { result: tell } = renderHook(() => useTellParams<{ orderId: number; userFirst: string }>('orderId'));
  tell.current({ userFirst: 'George' });
  expect(mockSetParams).toHaveBeenCalledTimes(1);
  mockNow.params.orderId = '5005';
  tell.current({ userFirst: 'George' });
  expect(mockSetParams).toHaveBeenCalledTimes(1);
});
