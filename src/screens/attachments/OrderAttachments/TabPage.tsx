import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoadState } from '@/core/hooks';
import { colors, layoutStyles } from '@/core/theme';
import { AudioIcon, ImageIcon, NoFileIcon, VideoIcon } from '@/icons';
import { CentredText, Loader, NotThere } from '@/widgets';

import type { Kind } from './rules';

const signs = { images: ImageIcon, videos: VideoIcon, audios: AudioIcon, files: NoFileIcon };
const names = { images: 'Images', videos: 'Videos', audios: 'Audios', files: 'Files' };

interface Props {
  kind: Kind;
  shortName: string;
  files: string[] | undefined;
  state: LoadState;
  reload: () => unknown;
  List: ComponentType<{ data: string[] }>;
}

/** A tab's list, or why there is none. */
export function TabPage({ kind, shortName, files, state, reload, List }: Props) {
  const [settling, setSettling] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettling(false), 1000);
    return () => clearTimeout(timer);
  }, []);

  if (settling) return <Loader />;
  if (!files) {
    return (
      <View style={styles.notThere}>
        <NotThere
          state={state}
          reload={reload}
          failed="The attachments could not be loaded."
          picture={null}
        />
      </View>
    );
  }
  if (files.length) return <List data={files} />;
  const Sign = signs[kind];
  return (
    <View style={styles.empty}>
      <Sign width={50} height={50} filledColor={colors.IconActiveColor} />
      <CentredText style={styles.text}>
        {`${names[kind]} you send & receive with ${shortName.trim() || 'your client'} will appear here.`}
      </CentredText>
    </View>
  );
}

const styles = StyleSheet.create({
  // The page goes on below the screen: what is in its middle wouldn't be seen.
  notThere: { height: 320 },
  empty: { alignItems: 'center', gap: 15, paddingTop: 80, paddingHorizontal: 30 },
  text: { ...layoutStyles.regularTxt, ...layoutStyles.semiBoldTxt, textAlign: 'center' },
});
