import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { ThreeDotsIcon } from '@/icons';
import { showSheet } from '@/widgets/sheet';

import { HeaderButton } from './HeaderButton';

export function PortfolioMenuButton() {
  return (
    <HeaderButton
      label="Portfolio menu"
      onPress={() => showSheet('portfolio-details-actionsheet')}
      style={[headerStyles.headerBtn, layoutStyles.mr10]}
    >
      <ThreeDotsIcon width={20} height={20} filledColor={colors.black} />
    </HeaderButton>
  );
}
