import { ScrollView, StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Checkable } from '@/widgets/form';

interface Props {
  label: string;
  chips: { id: number; name: string }[];
  /** Nothing for all of them. */
  chosen: number | undefined;
  onChoose: (id: number | undefined) => void;
  /** For a row that narrows down what another one has chosen. */
  inner?: boolean;
}

export const Chips = ({ label, chips, chosen, onChoose, inner = false }: Props) => (
  <ScrollView
    horizontal
    role="radiogroup"
    accessibilityLabel={label}
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {[{ id: undefined, name: 'All' }, ...chips].map(({ id, name }) => (
      <Checkable
        key={name}
        role="radio"
        checked={id === chosen}
        onPress={() => onChoose(id)}
        style={[styles.chip, inner && styles.inner, id === chosen && styles.chosen]}
      >
        <Text style={styles.text}>{name}</Text>
      </Checkable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 10, paddingHorizontal: '5%', paddingTop: 12 },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.bgQuinary,
    borderRadius: 18,
    backgroundColor: colors.bgQuinary,
  },
  inner: { borderColor: colors.stormColor, backgroundColor: colors.white },
  chosen: { borderColor: colors.secondary, backgroundColor: colors.secondary },
  text: { ...layoutStyles.regularTxtExtraSmall, textTransform: 'uppercase' },
});
