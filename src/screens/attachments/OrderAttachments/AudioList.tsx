import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { CachedImage } from '@/widgets';

import { nameOf } from '../files';
import { PlayButton } from '../PlayButton';
import { audioPicture, QlyAudio } from '../players';

import { MediaGrid } from './MediaGrid';

export function AudioList({ data }: { data: string[] }) {
  const [link, setLink] = useState<string>();

  return (
    <>
      <MediaGrid data={data} onOpen={setLink}>
        {(sound) => (
          <View style={styles.tile}>
            <CachedImage url={audioPicture} contentFit="contain" style={StyleSheet.absoluteFill} />
            <PlayButton />
            <Text numberOfLines={1} style={styles.name}>
              {nameOf(sound)}
            </Text>
          </View>
        )}
      </MediaGrid>
      {link && <QlyAudio link={link} visible closeAudioModal={() => setLink(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: colors.borderDivisionColor,
    backgroundColor: colors.black,
  },
  name: {
    position: 'absolute',
    left: 6,
    right: 6,
    bottom: 4,
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive,
    color: colors.white,
    textAlign: 'center',
  },
});
