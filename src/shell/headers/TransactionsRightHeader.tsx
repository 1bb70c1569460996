import { actions } from '@/core/store';
import { colors } from '@/core/theme';
import { MenuDotsIcon } from '@/icons';

import { HeaderButton } from './HeaderButton';

export function TransactionsRightHeader() {
  return (
    <HeaderButton label="Transactions menu" onPress={() => actions.showTransactionActionSheet(true)}>
      <MenuDotsIcon width={6} height={18} filledColor={colors.fontColorTwo} />
    </HeaderButton>
  );
}
