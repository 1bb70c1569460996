import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ApiCall } from '@/core/api';
import { actions, store } from '@/core/store';

import { useArtworks } from './useArtworks';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const within = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a long category shows what has come so far, but after a change only all of it', async () => {
  let answer = () => {};
  jest.spyOn(ApiCall, 'getPortfolioImages').mockImplementation(async (_category, page) => {
    const result = Array.from({ length: page === 0 ? 70 : 5 }, (_, place) => ({ id: 1 + 70 * page + place }));
    if (page > 0) await new Promise<void>((resolve) => (answer = resolve));
    return { status: 200, data: { success: true, result } } as never;
  });
  actions.doLogIn(true);
  const { result } = renderHook(() => useArtworks(1), { wrapper: within });
  const count = () => result.current.artworks?.length;
  await act(async () => {});
  expect(count()).toBe(70);
  await act(async () => answer());
  expect(count()).toBe(75);

  await act(async () => actions.reloadCategoryPortfolio(true));
  expect(result.current).toMatchObject({ artworks: undefined, state: 'loading' });
  await act(async () => answer());
  expect(count()).toBe(75);
});
