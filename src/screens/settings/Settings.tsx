import { useEffect } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { sites } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { open, type PlainRoute } from '@/core/navigation';
import { useSeller } from '@/core/store';
import {
  ChangePasswordIcon,
  DeleteAccountIcon,
  MembershipPortalIcon,
  NotificationIcon,
  ProfileVisibilityIcon,
} from '@/icons';
import { MenuRow, ScrollPage } from '@/widgets';

import { mayGoOnVacation, paysForMembership } from './rules';

const routes = [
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

function handleNavigation(id: string) {
  // What is paid for a membership is settled on the seller site only.
  if (id === 'ManageMembership') void openOrTell(`${sites.seller}/settings?manage_membership`);
  else open(id as PlainRoute);
}

export function Settings() {
  const seller = useSeller();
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
