import { StyleSheet, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { PlusIcon } from '@/icons';
import { CentredText, IconButton } from '@/widgets';

/** In place of the artworks, with the way to the first one. */
export const NoArtworks = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.page}>
    <CentredText accessibilityRole="header" style={layoutStyles.pageTitleTextTernary}>
      No Items in Portfolio
    </CentredText>
    <IconButton label="Add to portfolio" onPress={onAdd} style={styles.tile}>
      <PlusIcon width={40} height={40} />
    </IconButton>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 20 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '90%',
    height: 250,
    marginTop: 10,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.bgSecondary,
    borderRadius: 12,
  },
});
