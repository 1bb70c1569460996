import { ApiCall, rowsOf } from '@/core/api';
import { openSupport } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import { open } from '@/core/navigation';
import { Menu } from '@/widgets/sheet';

export const MORE_SHEET = 'JobsMoreSheet';

interface Props {
  /** While the jobs are shown that can be referred to other artists. */
  refers: boolean;
  /** Changes with each list, so that what has been referred since is found. */
  view: number;
}

export function MoreSheet({ refers, view }: Props) {
  const referrals = useLoad(async () => rowsOf(await ApiCall.getArtistReferralList()), {
    when: refers,
    of: view,
  });
  return (
    <Menu
      id={MORE_SHEET}
      entries={() => [
        { label: 'Contact Support', onPress: openSupport },
        refers &&
          referrals.state === 'there' && {
            label: 'Track Job Referral',
            onPress: () => open('ReferralTracking'),
          },
      ]}
    />
  );
}
