import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useSend } from '@/core/hooks';
import { useIsHere } from '@/core/navigation';
import { getSeller } from '@/core/store';

import { isUnsettled } from './rules';
import { getSellerDetails, retrieveStripeApiCall, type Block } from './steps';

type Step = (block: Block) => Promise<unknown>;

/** Keeps the record up to date while the block is shown, and runs one step at a time. */
export function useBlock({ source, leaving }: Omit<Block, 'isHere'>) {
  const [send, busy] = useSend('payout account');
  const focused = useIsFocused();
  const block = { source, leaving, isHere: useIsHere() };

  const seen = useEffectEvent(() => {
    // The seller may just have given what was missing.
    if (isUnsettled(getSeller())) void retrieveStripeApiCall(block);
    else void getSellerDetails();
  });
  useEffect(() => {
    if (focused) seen();
  }, [focused]);

  return { busy, run: (step: Step) => send(() => step(block)) };
}

export type Running = ReturnType<typeof useBlock>;
