import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, profileFormStyles } from '@/core/theme';
import { Pressable } from '@/widgets';
import { PickerButton } from '@/widgets/form';

const spamCategoryDropDown = ['Spam', 'Rude or Offensive', 'Breach of Marketplace Rules', 'Other'] as const;

interface Props {
  value: string;
  onChange: (category: string) => void;
}

/** So few that they open in place, over what stands below. */
export function SpamCategory({ value, onChange }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.field}>
      <PickerButton
        accessibilityLabel={`Category: ${value || 'Please Select a Category'}`}
        open={open}
        onPress={() => setOpen(!open)}
      >
        <Text style={[profileFormStyles.amountRadioBtnTxt, !value && styles.placeholder]}>
          {value || 'Please Select a Category'}
        </Text>
      </PickerButton>
      {open && (
        <View role="radiogroup" aria-label="Category" style={styles.list}>
          {spamCategoryDropDown.map((category) => (
            <Pressable
              key={category}
              accessibilityRole="radio"
              aria-checked={category === value}
              onPress={() => {
                onChange(category);
                setOpen(false);
              }}
              style={[styles.entry, category === value && styles.chosen]}
            >
              <Text style={[profileFormStyles.amountRadioBtnTxt, category === value && styles.chosenText]}>
                {category}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  placeholder: { color: colors.placeholderColor },
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    borderWidth: 1,
    borderColor: colors.bgPrimary,
    borderRadius: 5,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  entry: { paddingVertical: 12, paddingHorizontal: 15 },
  chosen: { backgroundColor: colors.primary },
  chosenText: { color: colors.white },
});
