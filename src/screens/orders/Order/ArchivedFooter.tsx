import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { OrderBlockSkeletonLoader } from '../OrderBlock/OrderBlockSkeletonLoader';

interface Props {
  state: 'loading' | 'more' | 'end' | 'failed';
  onRetry: () => void;
}

/** What stands below the pages read so far. */
export function ArchivedFooter({ state, onRetry }: Props) {
  if (state === 'loading') return <OrderBlockSkeletonLoader />;
  if (state !== 'failed') return null;
  return (
    <View style={styles.failed}>
      <Text style={[layoutStyles.regularTxtSmall, layoutStyles.textCenter]}>
        The next orders could not be loaded.
      </Text>
      <BusyButton label="Try again" variant="btnSecondary" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ failed: { padding: 20 } });
