import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { ServiceCategory } from '@/core/records';
import { getSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { moneyError, readAmount } from '@/domain/money';
import { BusyButton, ModalCard } from '@/widgets';
import { AmountField } from '@/widgets/form';
import { WhenSeen } from '@/widgets/overlay';

interface Props {
  /** Those whose amounts are missing; none closes it. */
  categories: ServiceCategory[];
  /** Asks the server whether it has the amounts; nothing when that can't be told. */
  haveArrived: () => Promise<boolean | undefined>;
  closeBudgetModal: () => void;
}

const track = (action: string) => MixPanelTrack.forcePriceUpdate(getSeller()?.seller_id, action);

/** Asks for the smallest amount worth a project, and stays until it is given for every category. */
export function BudgetModal({ categories, haveArrived, closeBudgetModal }: Props) {
  const [prices, setPrices] = useState<Record<number, string>>({});
  const [send, busy] = useSend('minimum amounts');
  const data = categories.map(({ category_id }) => ({ category_id, price: prices[category_id] }));

  function submitPricingDetails() {
    const wrong = data.find(({ price }) => !readAmount(price)?.gte(0));
    if (wrong) {
      const error = moneyError(wrong.price, getSeller()?.currency);
      return ShowMessage.message(error ?? 'Amount cannot be empty or negative');
    }
    void send(async (once) => {
      const write = () => ApiCall.insertMultipleSellerPricing({ data });
      if (!(await once({ content: data, write, hasArrived: haveArrived }))) return;
      ShowMessage.message('Updated Successfully');
      track('Submit Details');
      closeBudgetModal();
    });
  }

  return (
    <ModalCard
      visible={categories.length > 0}
      onClose={closeBudgetModal}
      dismissable={false}
      title="What is the minimum amount you would accept a project for the following?"
      queue="minimumAmounts"
    >
      <WhenSeen run={() => track('View')} />
      {categories.map(({ category_id, category_name }) => (
        <AmountField
          key={category_id}
          label={category_name}
          mandatory
          value={prices[category_id] ?? ''}
          onChangeText={(price) => setPrices((known) => ({ ...known, [category_id]: price }))}
        />
      ))}
      <BusyButton
        label="Update & Save"
        busy={busy}
        disabled={data.some(({ price }) => price === undefined)}
        onPress={submitPricingDetails}
        style={layoutStyles.mt10}
      />
    </ModalCard>
  );
}
