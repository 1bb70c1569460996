import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { PlusIcon } from '@/icons';
import { ShowAttachment } from '@/screens/attachments';
import { IconButton } from '@/widgets';

/** Beyond it the first tile is out of sight. */
const TILE_GONE = 110;

interface Props {
  links: string[];
  openUpdateExperienceModal: () => void;
}

/** The files of the seller's report, with a tile that adds to them. */
export function ReviewAttachments({ links, openUpdateExperienceModal }: Props) {
  const [isFar, setFar] = useState(false);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.x > TILE_GONE)}
        contentContainerStyle={styles.strip}
      >
        <IconButton label="Add files" onPress={openUpdateExperienceModal} style={[styles.add, styles.tile]}>
          <PlusIcon opacity={0.5} />
        </IconButton>
        <ShowAttachment arrayOfAttachments={links} />
      </ScrollView>
      {isFar && (
        <IconButton
          label="Add more"
          onPress={openUpdateExperienceModal}
          style={[styles.add, styles.floating]}
        >
          <PlusIcon />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 20 },
  add: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.IconInactiveColor,
    borderRadius: 12,
  },
  tile: { width: 100, marginRight: 10 },
  floating: { position: 'absolute', left: 0, top: 0, width: 50, backgroundColor: colors.bgSecondary },
});
