import type { ReactNode } from 'react';

import { RequestCard } from './RequestCard';

interface Props {
  client: string;
  busy: boolean;
  isSent: boolean;
  onPress: () => void;
  close: () => void;
  children: ReactNode;
}

/** Asks for what is still open, whichever way it is paid. */
export const BalanceCard = ({ client, busy, isSent, onPress, close, children }: Props) => (
  <RequestCard
    title="Request Remaining Balance"
    intro={`${client} will be notified of your payment request for the remaining balance.`}
    button={{ label: 'Request Balance', busy, onPress }}
    sent={
      isSent
        ? {
            title: 'You request has sent',
            texts: [`Fantastic! We’ve sent your request for payment to ${client}.`],
          }
        : undefined
    }
    close={close}
  >
    {children}
  </RequestCard>
);
