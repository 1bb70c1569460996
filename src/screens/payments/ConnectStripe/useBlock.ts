import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSend } from '@/core/hooks';
import { getSeller } from '@/core/store';

import { isUnsettled } from './rules';
import { getSellerDetails, retrieveStripeApiCall, type Block } from './steps';

type Step = (block: Block) => Promise<unknown>;

/** Keeps the record up to date while the block is shown, and runs one step at a time. */
export function useBlock({ source, leaving }: Omit<Block, 'isHere'>) {
  const navigation = useNavigation();
  const [send, busy] = useSend('payout account');
  const focused = useIsFocused();
  // Another order takes the place of the open one without leaving the screen.
  const shown = useRef(false);
  const block = { source, leaving, isHere: () => shown.current && navigation.isFocused() };

  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);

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
