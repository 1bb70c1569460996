import { StyleSheet, TextInput, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { SearchIcon } from '@/icons';
import { autoCorrects, BackButton, IconButton } from '@/widgets';

const PLACEHOLDER = 'Search for Job Id, Project Title, Location, City or Client Name';

interface Props {
  text: string;
  onType: (text: string) => void;
  onSearch: () => void;
  onClose: () => void;
}

export const SearchHeader = ({ text, onType, onSearch, onClose }: Props) => (
  <View style={[headerStyles.headerSearchWrapper, styles.header]}>
    <BackButton label="Close search" onPress={onClose} />
    <TextInput
      accessibilityLabel={PLACEHOLDER}
      placeholder={PLACEHOLDER}
      placeholderTextColor={colors.placeholderColor}
      autoFocus
      autoCorrect={autoCorrects}
      value={text}
      onChangeText={onType}
      style={[headerStyles.subHeaderInputField, styles.input]}
    />
    <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBackBtn}>
      <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
    </IconButton>
  </View>
);

const styles = StyleSheet.create({
  // As high as the header whose place it takes.
  header: { height: 70 },
  input: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
