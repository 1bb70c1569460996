import { useSeller } from '@/core/store';

import { AccountCard } from './AccountCard';
import { DashboardButton } from './DashboardButton';
import { ProfileRow } from './ProfileRow';
import { PromptLink } from './PromptLink';
import { ReconnectCard } from './ReconnectCard';
import { ReturnFromStripe } from './ReturnFromStripe';
import { stateOf, type Source } from './rules';
import {
  connectStripeApiCall,
  generateStripeAccountLink,
  handleResetStripe,
  openStripeDashboard,
} from './steps';
import { useBlock } from './useBlock';

interface Props {
  source: Source;
  /** "dashboard-modal-reset": the answer is there, and a page or a notice follows. */
  closeResetStripeModal?: () => void;
  /** "accounts-bank-transfer": the dashboard is about to open. */
  closeAccountModal?: () => void;
  /** "restricted_modal": the same. */
  closeStripeModal?: () => void;
}

const nextSteps = {
  connect: connectStripeApiCall,
  'update-reauth': generateStripeAccountLink,
  'update-pending': openStripeDashboard,
  'update-complete': openStripeDashboard,
};

/**
 * The seller's payout account: begins, completes, renews or opens it, whichever comes next. The payout
 * pages return to the Profile tab or to AccountDetails, where the blocks "profile" and "accounts" take over.
 * Those two keep the record up to date also where the seller isn't paid through the account.
 */
export function ConnectStripe({ source, ...close }: Props) {
  const state = useSeller(stateOf);
  const isOffered = useSeller((seller) => seller?.is_stripe_visible === 1);
  const leaving = close.closeResetStripeModal ?? close.closeAccountModal ?? close.closeStripeModal;
  const { busy, run } = useBlock({ source, leaving });
  const goOn = () => void (state && run(nextSteps[state]));
  const reset = () => void run(handleResetStripe);
  const openDashboard = () => void run(openStripeDashboard);
  const name =
    state === 'update-pending' ? 'Update Quellary Pay (Stripe)' : 'Connect to Quellary Pay (Stripe)';
  const isSettled = state === '' || state === 'update-complete';

  switch (source) {
    case 'accounts':
      return (
        <>
          {isOffered && <AccountCard state={state} busy={busy} onPress={goOn} />}
          <ReturnFromStripe busy={busy} run={run} />
        </>
      );
    case 'profile':
      return (
        <>
          {isOffered && !isSettled && <ProfileRow title={name} busy={busy} onPress={goOn} />}
          <ReturnFromStripe busy={busy} run={run} />
        </>
      );
    case 'orders-inquiries':
    case 'find-jobs':
      return isSettled ? null : <PromptLink title={name} busy={busy} onPress={goOn} />;
    case 'accounts-reconnect':
      return <ReconnectCard busy={busy} onPress={reset} />;
    case 'profile-reconnect':
      return <ProfileRow title="Opt For Faster Payout (Stripe)" busy={busy} onPress={reset} />;
    case 'dashboard-modal-reset':
      return <PromptLink title="Connect to Quellary Pay (Stripe)" small busy={busy} onPress={reset} />;
    case 'accounts-bank-transfer':
    case 'restricted_modal':
      return <DashboardButton busy={busy} onPress={openDashboard} />;
  }
}
