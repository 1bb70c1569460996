import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { BackIcon } from '@/icons';
import { autoCorrects } from '@/widgets';

interface Props {
  onSearch: (text: string) => void;
  onClose: () => void;
}

/** Keeps the text to itself, so that a letter shows at once, however many orders there are to look through. */
export function SearchHeader({ onSearch, onClose }: Props) {
  const [text, setText] = useState('');

  const change = (typed: string) => {
    setText(typed);
    onSearch(typed);
  };

  return (
    <View style={[headerStyles.headerSearchWrapper, styles.header]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close search"
        onPress={onClose}
        style={headerStyles.headerBackBtn}
      >
        <BackIcon width={22} height={18} />
      </Pressable>
      <TextInput
        accessibilityLabel="Search Name or Enquiry ID"
        placeholder="Search Name or Enquiry ID"
        placeholderTextColor={colors.placeholderColor}
        autoFocus
        autoCorrect={autoCorrects}
        returnKeyType="search"
        value={text}
        onChangeText={change}
        onBlur={() => onSearch(text)}
        style={[headerStyles.subHeaderInputField, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the header whose place it takes.
  header: { height: 70 },
  input: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
