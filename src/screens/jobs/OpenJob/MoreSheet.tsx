import { ApiCall, rowsOf } from '@/core/api';
import { openSupport } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import { open } from '@/core/navigation';
import { Menu } from '@/widgets/sheet';

export const MORE_SHEET = 'JobsMoreSheet';

/** `refers` while the jobs are shown that can be referred to other artists. */
export function MoreSheet({ refers }: { refers: boolean }) {
  const referrals = useLoad(async () => rowsOf(await ApiCall.getArtistReferralList()), { when: refers });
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
