import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { SearchIcon } from '@/icons';
import { autoCorrects, BackButton, IconButton } from '@/widgets';

const PLACEHOLDER = 'Search for Job Id, Project Title, Location, City or Client Name';

interface Props {
  /** Another number empties it. */
  field: number;
  onType: (text: string) => void;
  onSearch: () => void;
  onClose: () => void;
}

/** Keeps the text to itself, so that a letter shows at once, however many jobs stand below. */
export function SearchHeader({ field, onType, onSearch, onClose }: Props) {
  const [held, setHeld] = useState({ field, text: '' });
  if (held.field !== field) setHeld({ field, text: '' });

  const type = (text: string) => {
    setHeld({ field, text });
    onType(text);
  };
  return (
    <View style={[headerStyles.headerSearchWrapper, styles.header]}>
      <BackButton label="Close search" onPress={onClose} />
      <TextInput
        accessibilityLabel={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={colors.placeholderColor}
        autoFocus
        autoCorrect={autoCorrects}
        value={held.text}
        onChangeText={type}
        style={[headerStyles.subHeaderInputField, styles.input]}
      />
      <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBackBtn}>
        <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the header whose place it takes.
  header: { height: 70 },
  input: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
