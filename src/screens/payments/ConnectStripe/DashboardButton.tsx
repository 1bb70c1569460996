/*
 * The dashboard's payout button, with "Stripe" in bold and "Dashboard" plain.
 */
import { StripeButton } from './StripeButton';

interface Props {
  busy: boolean;
  onPress: () => void;
}

export const DashboardButton = (props: Props) => <StripeButton label="*Stripe *Dashboard" {...props} />;
