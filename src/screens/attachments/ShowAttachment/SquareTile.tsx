import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { ClapperboardIcon } from '@/icons';
import { Pressable, QlyImage } from '@/widgets';

import { FilePicture } from '../FilePicture';
import { shortNameOf, viewerOf } from '../files';
import { VideoTile } from '../VideoTile';

interface Props {
  link: string;
  extension: string;
  onPress: () => void;
}

export function SquareTile({ link, extension, onPress }: Props) {
  const viewer = viewerOf(link);
  const name = shortNameOf(link);
  const isSeen = viewer === 'gallery' || viewer === 'video';

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={[styles.tile, !isSeen && styles.file]}
    >
      {viewer === 'gallery' && <QlyImage url={link} style={styles.picture} />}
      {viewer === 'video' && <VideoTile link={link} />}
      {!isSeen && (
        <>
          <View style={styles.sign}>
            {extension === 'ogg' ? (
              <ClapperboardIcon width={50} height={50} />
            ) : (
              <FilePicture extension={extension === 'ics' ? '' : extension} size={50} />
            )}
          </View>
          <Text style={styles.name}>{name}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { width: 100, height: 100, marginRight: 10, marginBottom: 10, borderRadius: 10, overflow: 'hidden' },
  file: { alignItems: 'center', paddingTop: 6, borderWidth: 1, borderColor: colors.borderDivisionColor },
  picture: { width: 100, height: 100, borderRadius: 10, borderWidth: 0 },
  sign: { flexShrink: 0 },
  name: { ...layoutStyles.regularTxtSmall, width: '100%', textAlign: 'center', paddingHorizontal: 4 },
});
