import { Pressable, StyleSheet } from 'react-native';

import { back } from '@/core/navigation';
import { headerStyles } from '@/core/theme';
import { BackIcon } from '@/icons';

/** These screens have no header: the arrow stands in the page itself. */
export function BackButton() {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back"
      onPress={back}
      style={[headerStyles.headerBackBtn, styles.corner]}
    >
      <BackIcon width={22} height={18} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ corner: { alignSelf: 'flex-start' } });
