/*
 * A menu row for the payout account, with the payment card as icon.
 */
import { PayCardIcon } from '@/icons';
import { MenuRow } from '@/widgets';

interface Props {
  title: string;
  busy: boolean;
  onPress: () => void;
}

export const ProfileRow = (row: Props) => <MenuRow {...row} icon={PayCardIcon} size={32} />;
