import { openOrTell } from '@/core/helpers';
import { colors } from '@/core/theme';
import { GlobeIcon } from '@/icons';

import { HeaderButton } from './HeaderButton';

/** Opens the address that a screen shows in the device's own browser. */
export function GlobeButton({ link }: { link: string | null | undefined }) {
  return (
    <HeaderButton label="Open in browser" onPress={() => link && void openOrTell(link)}>
      <GlobeIcon width={20} height={20} filledColor={colors.primary} />
    </HeaderButton>
  );
}
