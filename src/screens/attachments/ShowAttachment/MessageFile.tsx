import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { DownloadIcon } from '@/icons';
import { IconButton, Pressable, QlyImage } from '@/widgets';

import { FilePicture } from '../FilePicture';
import { nameOf, type Viewer } from '../files';
import { VideoTile } from '../VideoTile';

interface Props {
  link: string;
  extension: string;
  viewer: Viewer;
  onPress: () => void;
  onDownload?: () => void;
}

export function MessageFile({ link, extension, viewer, onPress, onDownload }: Props) {
  const name = nameOf(link);
  const isSeen = viewer === 'gallery' || viewer === 'video';

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onPress}
        style={[styles.tile, isSeen ? styles.seen : styles.card]}
      >
        {viewer === 'gallery' && <QlyImage url={link} style={styles.picture} />}
        {viewer === 'video' && <VideoTile link={link} />}
        {!isSeen && (
          <>
            <FilePicture extension={extension} size={30} />
            <Text style={styles.name}>{name}</Text>
          </>
        )}
      </Pressable>
      {onDownload && (
        <IconButton label={`Download ${name}`} onPress={onDownload} style={styles.download}>
          <DownloadIcon width={20} height={20} filledColor={colors.IconInactiveColor} />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 4 },
  tile: {
    width: 250,
    flexShrink: 1,
    borderWidth: 1,
    borderColor: colors.borderDivisionColor,
    borderRadius: 10,
    overflow: 'hidden',
  },
  seen: { height: 125 },
  picture: { flex: 1, borderWidth: 0 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, backgroundColor: colors.white },
  name: {
    ...layoutStyles.regularTxtExtraSmall,
    flex: 1,
    // Names without a space break anywhere.
    minWidth: 0,
    fontFamily: fonts.bodyMedium,
    color: colors.secondaryBlack,
  },
  download: { width: '10%', alignItems: 'center' },
});
