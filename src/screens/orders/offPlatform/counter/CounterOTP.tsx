import { useState } from 'react';

import { useSeller } from '@/core/store';
import { BusyButton } from '@/widgets';

import { isLocked, type Marked } from '../rules';

import { doors, type Door } from './doors';
import { Submitted } from './Submitted';

interface Props {
  source: Door;
  /** Nothing for an order that only the system has flagged: it can be answered for at any time. */
  item: Marked | undefined;
  /** The seller has answered for the order before. */
  counterSubmitted: boolean;
  /** The screen opens its `CounterForm`, which stays when this button goes. */
  onPress: () => void;
}

/** Leads to the form in which the seller says how an order stands that went quiet. */
export function CounterOTP({ source, item, counterSubmitted, onPress }: Props) {
  const seller = useSeller();
  const [now] = useState(() => new Date());
  const { isFirstFree, variant, style, textStyle } = doors[source];
  const locked = isLocked(item, seller, now);

  if (counterSubmitted && source === 'order-conversation') {
    return <Submitted disabled={locked} onPress={onPress} />;
  }
  return (
    <BusyButton
      label={counterSubmitted ? 'Resubmit Details' : 'Submit Details'}
      disabled={locked && !isFirstFree}
      onPress={onPress}
      variant={variant}
      style={style}
      textStyle={textStyle}
    />
  );
}
