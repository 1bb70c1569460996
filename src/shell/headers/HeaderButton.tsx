import type { ComponentProps } from 'react';

import { headerStyles } from '@/core/theme';
import { IconButton } from '@/widgets';

export const HeaderButton = (props: ComponentProps<typeof IconButton>) => (
  <IconButton style={headerStyles.headerBtn} {...props} />
);
