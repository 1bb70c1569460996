import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { PlusIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { useMark, type Mark } from '@/widgets/spotlight';

interface Props {
  title?: string;
  /** What the round button on the lower edge does; without it there is none. */
  add?: { label: string; onPress: () => void; mark: Mark };
  children: ReactNode;
}

/** One of the cards of which a document's form is made. */
export function Section({ title, add, children }: Props) {
  const mark = useMark(add?.mark);
  return (
    <View style={[layoutStyles.boxShadowCustom, styles.card, add && styles.room]}>
      {title && (
        <Text accessibilityRole="header" style={[layoutStyles.primaryBoldText, styles.title]}>
          {title}
        </Text>
      )}
      {children}
      {add && (
        <IconButton ref={mark} label={add.label} onPress={add.onPress} style={styles.add}>
          <PlusIcon />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, marginTop: 15 },
  // The button stands half outside.
  room: { paddingBottom: 25, marginBottom: 17 },
  title: { marginBottom: 10 },
  add: {
    position: 'absolute',
    right: 15,
    bottom: -17,
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderRadius: 17.5,
    backgroundColor: colors.secondary,
  },
});
