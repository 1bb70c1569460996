import { useState, type ReactNode } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { text } from '@/core/theme/text';

interface Props {
  title: string;
  /** Shown while the entry is open. */
  data: ReactNode;
}

/** A question that opens to its answer. Each entry opens and closes on its own. */
export function Accordian({ title, data }: Props) {
  const [expanded, setExpanded] = useState(false);

  function toggleExpand() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!expanded);
  }

  return (
    <View style={styles.entry}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={expanded}
        onPress={toggleExpand}
        style={styles.header}
      >
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.sign}>{expanded ? '-' : '+'}</Text>
      </Pressable>
      {expanded && <View style={styles.content}>{data}</View>}
    </View>
  );
}

const title = text('bodyMedium', 'paraSizeTwo', 'fontColorTwo');

const styles = StyleSheet.create({
  entry: { marginBottom: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    paddingVertical: 10,
    paddingHorizontal: 16,
    marginBottom: 1,
    backgroundColor: colors.borderDivisionColor,
  },
  title: { ...title, flex: 1 },
  sign: { ...title, fontSize: fonts.headingFour, marginLeft: 16 },
  content: { gap: 10, padding: 16, backgroundColor: colors.white },
});
