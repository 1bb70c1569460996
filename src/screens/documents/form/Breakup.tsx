import type { ReactNode } from 'react';

import type { Price } from '../rules/price';

import { Section } from './Section';
import { Sum } from './Sums';

interface Props {
  price: Price;
  /** Tells what the marketplace keeps. */
  cut: ReactNode;
}

/** What becomes of the client's money. */
export const PaymentBreakup = ({ price, cut }: Props) => (
  <Section title="Payment Breakup">
    <Sum label="Total Commission Amount" amount={price.total} />
    <Sum label={cut} amount={price.commission} />
    <Sum label="Payable to You" amount={price.payable} />
  </Section>
);
