import type { Amount, ServerText } from './values';

type BudgetLimits = {
  [Key in `${string}_accessibility_range_${'mural' | 'non_mural'}`]?: number | null;
};

export interface SubscriptionPackage extends BudgetLimits {
  id: number;
  package_name: string;
  subscription_role_id: number | null;
  price_id?: number | string | null;
  currency?: ServerText;
  amount?: Amount;
}
