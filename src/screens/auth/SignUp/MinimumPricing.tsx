import { ShowMessage } from '@/core/notices';
import type { ServiceCategory } from '@/core/records';
import { AmountField } from '@/widgets/form';

import type { RegistrationForm } from './form';
import { isNegative, priceError, priceOf, withPrice } from './rules';
import { Section } from './Section';

interface Props {
  form: RegistrationForm;
  categories: ServiceCategory[];
}

export function MinimumPricing({ form, categories }: Props) {
  const { skills, pricing } = form.answers;
  const { error } = form.pick('pricing');
  if (!skills.length) return null;

  function handlePriceChange(category_id: number, price: string) {
    if (isNegative(price)) ShowMessage.message('Amount cannot be negative');
    else form.set({ pricing: withPrice(pricing, { category_id, price }) });
  }

  return (
    <Section title="Minimum Pricing" info="What is the minimum price for you to accept a job">
      {categories
        .filter(({ category_id }) => skills.includes(category_id))
        .map(({ category_id, category_name }) => {
          const price = priceOf(pricing, category_id);
          return (
            <AmountField
              key={category_id}
              label={category_name}
              mandatory
              // The app may still remember the currency of who was signed in before.
              prefix=""
              value={price}
              error={error && priceError(price)}
              onChangeText={(typed) => handlePriceChange(category_id, typed)}
            />
          );
        })}
    </Section>
  );
}
