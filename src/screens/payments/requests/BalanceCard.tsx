import type { ComponentProps } from 'react';

import { RequestCard } from './RequestCard';
import { referenceOf, type Billed } from './rules';

type Card = ComponentProps<typeof RequestCard>;

interface Props extends Pick<Card, 'client' | 'request' | 'refusal' | 'lacking' | 'close' | 'children'> {
  billed: Billed;
}

/** Asks for what is still open, whichever way it is paid. */
export const BalanceCard = ({ billed, client, ...card }: Props) => (
  <RequestCard
    {...card}
    what={`balance request ${referenceOf(billed)}`}
    billed={billed}
    client={client}
    title="Request Remaining Balance"
    intro={`${client} will be notified of your payment request for the remaining balance.`}
    label="Request Balance"
    sent={{
      title: 'You request has sent',
      texts: [`Fantastic! We’ve sent your request for payment to ${client}.`],
    }}
  />
);
