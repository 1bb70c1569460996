import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { actions, getState, store } from '@/core/store';

import { ALL } from '../rules';

import { useGroup } from './useGroup';

let mockFocus = () => {};
const mockNavigation = {
  addListener: (_: string, listener: () => void) => {
    mockFocus = listener;
    return () => {};
  },
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const archived = { key: 'Archived', heading: 'Archived Leads' } as const;

test('the dashboard’s request is taken on each visit, once, and waits while archived orders show', () => {
  actions.setDisplayType('AllActiveLeads');
  const onRequest = jest.fn();
  const { result } = renderHook(() => useGroup({ onRequest }), { wrapper });
  const shown = () => result.current[0].heading;
  const visit = () => act(() => mockFocus());
  expect(shown()).toBe('Active Leads');
  expect(getState().orderDisplayType).toBe('');

  act(() => result.current[1](archived));
  actions.setDisplayType('Quoted');
  visit();
  expect(shown()).toBe('Archived Leads');

  act(() => result.current[1](ALL));
  expect(shown()).toBe('All');
  visit();
  expect(shown()).toBe('Quoted');
  expect(onRequest).toHaveBeenCalledTimes(1);

  act(() => result.current[1](ALL));
  visit();
  expect(shown()).toBe('All');
});
