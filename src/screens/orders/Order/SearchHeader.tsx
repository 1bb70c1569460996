import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { autoCorrects, BackButton } from '@/widgets';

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
      <BackButton label="Close search" onPress={onClose} />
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
