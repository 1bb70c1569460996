import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { CheckOutileRoundIcon, CloseIconOutlined } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  letter: string;
  text: string;
  isSelected: boolean;
  /** Known once the question is answered: then the choice can't be changed any more. */
  isRight: boolean | undefined;
  select: () => void;
}

export function Answer({ letter, text, isSelected, isRight, select }: Props) {
  const isAnswered = isRight !== undefined;
  const colour = !isAnswered ? colors.lemonColor : isRight ? colors.green : colors.customRed;
  const Icon = isRight ? CheckOutileRoundIcon : CloseIconOutlined;

  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isAnswered}
      onPress={select}
      style={[styles.row, isSelected && { borderColor: colour }]}
    >
      <View style={[styles.letter, isSelected && { backgroundColor: colour }]}>
        {isSelected && isAnswered ? (
          <Icon width={24} height={24} filledColor={colors.white} />
        ) : (
          <Text style={[layoutStyles.regularTxt, layoutStyles.boldTxt]}>{letter}</Text>
        )}
      </View>
      <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 50,
    borderWidth: 2,
    borderColor: colors.bgPrimary,
    borderRadius: 7.5,
    overflow: 'hidden',
  },
  letter: { width: 46, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bgPrimary },
  text: { flex: 1, alignSelf: 'center', paddingHorizontal: 12, paddingVertical: 10 },
});
