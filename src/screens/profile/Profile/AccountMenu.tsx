import { open } from '@/core/navigation';
import type { SellerDetails } from '@/core/records';
import { useStore } from '@/core/store';
import { isPaidSlowly } from '@/domain/payoutRules';
import { isTopArtist } from '@/domain/tiers';
import {
  BadgeCheckFilledIcon,
  BasicInfoIcon,
  MembershipIcon,
  PortfolioDashboardIcon,
  ReferMenuIcon,
  TermsIcon,
  TransactionsIcon,
} from '@/icons';
import { ConnectStripe } from '@/screens/payments';
import { MenuRow } from '@/widgets';

import { ConnectInstagram } from '../instagram/ConnectInstagram';

import { mayConnectInstagram, mustAcceptTerms } from './rules';

/** The pages of the seller's account. */
export function AccountMenu({ seller }: { seller: SellerDetails }) {
  const testMode = useStore((state) => state.testMode);
  return (
    <>
      <MenuRow title="Edit Profile" icon={BasicInfoIcon} size={24} onPress={() => open('EditProfile')} />
      <MenuRow
        title="Account Details"
        icon={TransactionsIcon}
        size={[23.649, 17.744]}
        onPress={() => open('AccountDetails')}
      />
      <MenuRow
        title="Portfolio"
        icon={PortfolioDashboardIcon}
        size={[26, 20]}
        onPress={() => open('Portfolio')}
      />
      {seller.is_visible === 1 && (
        <MenuRow
          title="Manage Membership"
          icon={MembershipIcon}
          size={22}
          onPress={() => open('Membership')}
        />
      )}
      <MenuRow title="Badges" icon={BadgeCheckFilledIcon} size={24} onPress={() => open('Badges')} />
      {isTopArtist(seller) && (
        <MenuRow
          title="Refer a Friend"
          icon={ReferMenuIcon}
          size={26}
          onPress={() => open('ArtistReferral')}
        />
      )}
      {mayConnectInstagram(seller) && <ConnectInstagram />}
      {isPaidSlowly(seller, testMode) && <ConnectStripe source="profile-reconnect" />}
      <ConnectStripe source="profile" />
      {mustAcceptTerms(seller) && (
        <MenuRow
          title="Terms & Conditions Agreement"
          icon={TermsIcon}
          size={[26, 25]}
          onPress={() => open('AcceptTerms')}
        />
      )}
    </>
  );
}
