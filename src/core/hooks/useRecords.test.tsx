import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { SellerDetails } from '@/core/records';
import { refreshSeller, refreshServiceData } from '@/core/refresh';
import { actions, store } from '@/core/store';

import { useRecords } from './useRecords';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/session', () => ({ sessionNumber: () => 1 }));
jest.mock('@/core/refresh', () => ({ refreshSeller: jest.fn(), refreshServiceData: jest.fn() }));

const within = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('fetches only what the store lacks, and again when that failed', async () => {
  actions.doSeller([{ seller_id: 101 } as SellerDetails]);
  const { result } = renderHook(() => useRecords('seller', 'serviceData'), { wrapper: within });
  expect(result.current.state).toBe('loading');
  await act(async () => {});
  expect(result.current.state).toBe('failed');

  jest.mocked(refreshServiceData).mockImplementation(async () => {
    actions.doCommonSeller({});
    return {};
  });
  await act(async () => void result.current.reload());
  expect(result.current.state).toBe('there');
  expect(refreshSeller).not.toHaveBeenCalled();

  const again = renderHook(() => useRecords('seller', 'serviceData'), { wrapper: within });
  expect(again.result.current.state).toBe('there');
  await act(async () => {});
  expect(refreshServiceData).toHaveBeenCalledTimes(2);
});
