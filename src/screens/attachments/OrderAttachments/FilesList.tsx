import { FlashList } from '@shopify/flash-list';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { DownloadIcon } from '@/icons';
import { IconButton, Pressable } from '@/widgets';

import { FilePicture } from '../FilePicture';
import { extensionOf, nameOf, viewerOf, withoutMarker } from '../files';
import { openOutside } from '../openOutside';
import { screens } from '../screens';

/** The device takes what has no viewer of its own: its browser says whose page it is, should it be one. */
function show(link: string, extension: string) {
  const openScreen = screens[viewerOf(link, extension)] ?? openOutside;
  openScreen(link);
}

function FileRow({ link }: { link: string }) {
  const extension = extensionOf(withoutMarker(link));
  const name = nameOf(link);

  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" onPress={() => show(link, extension)} style={styles.file}>
        <FilePicture extension={extension === 'tex' ? 'txt' : extension} size={25} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Pressable>
      <IconButton label={`Download ${name}`} onPress={() => openOutside(link)} style={styles.download}>
        <DownloadIcon width={20} height={20} filledColor={colors.IconActiveColor} />
      </IconButton>
    </View>
  );
}

export function FilesList({ data }: { data: string[] }) {
  return (
    <FlashList
      data={data}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      keyExtractor={(link, place) => `${place} ${link}`}
      renderItem={({ item }) => <FileRow link={item} />}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  file: { width: '85%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 20 },
  name: { ...layoutStyles.regularTxtSmall, flex: 1 },
  download: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
