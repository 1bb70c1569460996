import { openSupport } from '@/core/helpers';
import { SupportIcon } from '@/icons';

import { HeaderButton } from './HeaderButton';

export const SupportButton = () => (
  <HeaderButton label="Contact support" onPress={openSupport}>
    <SupportIcon width={26} height={25} />
  </HeaderButton>
);
