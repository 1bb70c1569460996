import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { StackParams } from '@/core/navigation';

import { HeaderWithProgressMeterRight } from './HeaderWithProgressMeterRight';
import { PDFScreenRightHeader } from './PDFScreenRightHeader';
import { PortfolioMenuButton } from './PortfolioMenuButton';
import { StallwickRightHeader } from './StallwickRightHeader';
import { TransactionsRightHeader } from './TransactionsRightHeader';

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
