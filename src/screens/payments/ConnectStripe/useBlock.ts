import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSend } from '@/core/hooks';
import { getList } from '@/core/store';

import { isUnsettled } from './rules';
import { getSellerDetails, retrieveStripeApiCall, type Block } from './steps';

export type Step = (block: Block) => Promise<unknown>;

/** Keeps the record up to date while the block is shown, and runs one step at a time. */
export function useBlock({ source, leaving }: Omit<Block, 'isHere'>) {
  const navigation = useNavigation();
  const [send, busy] = useSend('payout account');
  const focused = useIsFocused();
  const wasFocused = useRef(focused);
  const block = { source, leaving, isHere: () => navigation.isFocused() };

  const seen = useEffectEvent((again: boolean) => {
    // The seller may just have given what was missing.
    if (isUnsettled(getList().sellerDetails[0])) void retrieveStripeApiCall(block);
    else if (again) void getSellerDetails();
  });
  useEffect(() => seen(false), []);

  useEffect(() => {
    if (focused && !wasFocused.current) seen(true);
    wasFocused.current = focused;
  }, [focused]);

  return { busy, run: (step: Step) => send(() => step(block)) };
}

export type Running = ReturnType<typeof useBlock>;
