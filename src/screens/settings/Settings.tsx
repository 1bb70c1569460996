/*
 * Builds the settings menu from a table of rows, leaving out those whose condition the seller
 * doesn't meet. A press hands the id of the row to one function, which opens a screen of the app
 * or, for the membership, a page of the seller site.
 */
import { useEffect, type ComponentType } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { sites } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { open, type PlainRoute } from '@/core/navigation';
import type { SellerDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import {
  ChangePasswordIcon,
  DeleteAccountIcon,
  MembershipPortalIcon,
  NotificationIcon,
  ProfileVisibilityIcon,
  type IconProps,
} from '@/icons';
import { MenuRow, ScrollPage } from '@/widgets';

import { mayGoOnVacation, paysForMembership } from './rules';

interface Row {
  id: PlainRoute;
  title: string;
  icon: ComponentType<IconProps>;
  /**
   * A row without this is shown to everybody. It also has to cope with no seller: mayGoOnVacation
   * then says yes, since undefined isn't 1, and paysForMembership says no.
   */
  shown?: (seller: SellerDetails | undefined) => boolean;
}

/**
 * The rows appear in this order, and the id is also the React key, so it may occur once.
 */
const routes: Row[] = [
  { id: 'ProfileVisibility', title: 'Vacation Mode', icon: ProfileVisibilityIcon, shown: mayGoOnVacation },
  { id: 'ChangePassword', title: 'Change Password', icon: ChangePasswordIcon },
  {
    id: 'ManageMembership',
    title: 'Manage Membership',
    icon: MembershipPortalIcon,
    shown: paysForMembership,
  },
  { id: 'NotificationSetting', title: 'Notification', icon: NotificationIcon },
  { id: 'DeleteAccount', title: 'Delete Account', icon: DeleteAccountIcon },
];

function handleNavigation(id: PlainRoute) {
  // What is paid for a membership is settled on the seller site only.
  if (id === 'ManageMembership') void openOrTell(`${sites.seller}/settings?manage_membership`);
  else open(id);
}

export function Settings() {
  const seller = useSeller();
  // The empty list reports the visit once per mount, not again when the seller changes.
  useEffect(() => MixPanelTrack.settings(), []);

  return (
    <ScrollPage>
      {routes
        .filter(({ shown }) => !shown || shown(seller))
        .map(({ id, title, icon }) => (
          <MenuRow key={id} title={title} icon={icon} size={20} onPress={() => handleNavigation(id)} />
        ))}
    </ScrollPage>
  );
}
