import { useState } from 'react';

import { OptionList } from '@/widgets/form';

import { addPayment, sharePayment } from '../rules/changes';
import type { PaymentRow } from '../rules/payments';
import type { Kind } from '../rules/price';

import type { Change } from './form';
import { PaymentFields } from './PaymentFields';
import { Section } from './Section';

const percents = [...Array.from({ length: 18 }, (_, index) => 5 * (index + 1)), 100];
const paymentDropdownList = percents.map((value) => ({ value, label: `${value}%` }));

interface Props {
  kind: Kind;
  payments: PaymentRow[];
  change: Change;
}

/** In which parts the client pays. */
export function PaymentsCard({ kind, payments, change }: Props) {
  const [picking, setPicking] = useState<number>();

  function setPaymentDropDownPercent(percent: number) {
    if (picking !== undefined) change((now, terms) => sharePayment(now, picking, percent, terms));
    setPicking(undefined);
  }

  return (
    <Section
      title="Payment Instructions"
      add={{ label: 'Add payment instruction', onPress: () => change(addPayment), mark: 'addPayment' }}
    >
      {payments.map((row, place) => (
        <PaymentFields
          key={row.key}
          isFirst={place === 0}
          kind={kind}
          row={row}
          canRemove={payments.length > 1}
          change={change}
          pickPercent={() => setPicking(row.key)}
        />
      ))}
      <OptionList
        visible={picking !== undefined}
        onClose={() => setPicking(undefined)}
        title="Percentage"
        options={paymentDropdownList}
        chosen={[]}
        onPress={setPaymentDropDownPercent}
      />
    </Section>
  );
}
