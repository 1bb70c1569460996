import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { StackParams } from '@/core/navigation';
import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { ThreeDotsIcon } from '@/icons';
import { showSheet } from '@/widgets/sheet';

import { HeaderButton } from './HeaderButton';
import { HeaderWithProgressMeterRight } from './HeaderWithProgressMeterRight';
import { PDFScreenRightHeader } from './PDFScreenRightHeader';
import { StallwickRightHeader } from './StallwickRightHeader';
import { TransactionsRightHeader } from './TransactionsRightHeader';

function PortfolioMenuButton() {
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

export type RightHeaderKind =
  'progress-meter' | 'progress-meter-and-actionsheet' | 'transactions' | 'stallwick' | 'pdfscreen';

/** What the route table names for a screen: each kind of control belongs to routes with its own parameters. */
export function renderRightHeader(kind: RightHeaderKind | undefined, route: RouteProp<ParamListBase>) {
  switch (kind) {
    case 'progress-meter':
      return <HeaderWithProgressMeterRight />;
    case 'progress-meter-and-actionsheet':
      return (
        <View style={styles.row}>
          <HeaderWithProgressMeterRight />
          <PortfolioMenuButton />
        </View>
      );
    case 'transactions':
      return <TransactionsRightHeader />;
    case 'stallwick':
      return <StallwickRightHeader route={route as RouteProp<StackParams, 'Stallwick'>} />;
    case 'pdfscreen':
      return <PDFScreenRightHeader route={route as RouteProp<StackParams, 'PdfScreen'>} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
