import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { back } from '@/core/navigation';
import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { BackButton } from '@/widgets';

export const HEADER_HEIGHT = 56;

interface Props {
  title: string;
  /** The page has left its top: the header stands out from it. */
  scrolled: boolean;
}

export function Header({ title, scrolled }: Props) {
  const { top } = useSafeAreaInsets();

  return (
    <View
      style={[styles.header, { paddingTop: top, height: top + HEADER_HEIGHT }, scrolled && styles.scrolled]}
    >
      <BackButton onPress={back} />
      <Text numberOfLines={1} style={[styles.title, scrolled && styles.scrolledTitle]}>
        {title}
      </Text>
      <View style={styles.balance} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white, zIndex: 1 },
  scrolled: { ...layoutStyles.boxShadowCustom, borderRadius: 0 },
  title: {
    ...layoutStyles.regularTxt,
    ...layoutStyles.semiBoldTxt,
    flex: 1,
    textAlign: 'center',
    color: colors.fontColorOne,
  },
  scrolledTitle: { color: colors.fontColorTwo },
  balance: { width: headerStyles.headerBackBtn.width },
});
