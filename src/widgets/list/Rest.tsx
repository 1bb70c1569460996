import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { BusyButton } from '../BusyButton';
import { CentredText } from '../CentredText';

interface Props {
  state: 'more' | 'loading' | 'failed' | 'end';
  more: () => unknown;
  placeholder?: ReactElement;
}

/** What stands below the pages read so far. */
export function Rest({ state, more, placeholder }: Props) {
  if (state === 'loading') {
    return (
      placeholder ?? (
        <ActivityIndicator accessibilityLabel="Loading more" color={colors.primary} style={styles.foot} />
      )
    );
  }
  if (state !== 'failed') return null;
  return (
    <View style={styles.foot}>
      <CentredText style={layoutStyles.regularTxtSmall}>The rest could not be loaded.</CentredText>
      <BusyButton label="Try again" variant="btnSecondary" onPress={() => void more()} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { padding: 20 } });
