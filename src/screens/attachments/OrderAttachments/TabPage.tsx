import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { LoadState } from '@/core/hooks';
import { colors, layoutStyles } from '@/core/theme';
import { AudioIcon, ImageIcon, NoFileIcon, VideoIcon } from '@/icons';
import { EmptyState, Loader } from '@/widgets';

import type { Kind } from './rules';

const signs = { images: ImageIcon, videos: VideoIcon, audios: AudioIcon, files: NoFileIcon };
const names = { images: 'Images', videos: 'Videos', audios: 'Audios', files: 'Files' };

interface Props {
  kind: Kind;
  shortName: string;
  isEmpty: boolean;
  state: LoadState;
  retrying: boolean;
  onRetry: () => void;
  children: ReactNode;
}

/** A tab's list, or why there is none. */
export function TabPage({ kind, shortName, isEmpty, state, retrying, onRetry, children }: Props) {
  const [settling, setSettling] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettling(false), 1000);
    return () => clearTimeout(timer);
  }, []);

  if (settling || state === 'loading') return <Loader />;
  if (state === 'failed') {
    return (
      <View style={styles.failed}>
        <EmptyState
          title="The attachments could not be loaded."
          text="Check your connection and try again."
          picture={null}
          onRetry={onRetry}
          retrying={retrying}
        />
      </View>
    );
  }
  if (!isEmpty) return children;
  const Sign = signs[kind];
  return (
    <View style={styles.empty}>
      <Sign width={50} height={50} filledColor={colors.IconActiveColor} />
      <Text style={styles.text}>
        {`${names[kind]} you send & receive with ${shortName} will appear here.`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The page goes on below the screen: what is in its middle wouldn't be seen.
  failed: { height: 320 },
  empty: { alignItems: 'center', gap: 15, paddingTop: 80, paddingHorizontal: 30 },
  text: { ...layoutStyles.regularTxt, ...layoutStyles.semiBoldTxt, textAlign: 'center' },
});
