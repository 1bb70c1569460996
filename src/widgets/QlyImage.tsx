import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/core/theme';
import { platform } from '@/device/platform';

import { CachedImage } from './CachedImage';
import { WholePicture } from './WholePicture';

const SHOWN_WHOLE = ['AttachmentModal', 'photograph-portfolio', 'portfolio'];

interface Props {
  url: string | null | undefined;
  style?: StyleProp<ViewStyle>;
  /** The place that shows the picture; a few show all of it, the others fill their frame. */
  passedFrom?: string;
}

/** A picture from the server in its frame, with a spinner until it is there. */
export function QlyImage({ url, style, passedFrom = '' }: Props) {
  const [settled, setSettled] = useState<string>();
  const isWhole = SHOWN_WHOLE.includes(passedFrom);
  const { borderRadius } = StyleSheet.flatten(style) ?? {};

  return (
    <View style={[styles.frame, style]}>
      {url && isWhole && borderRadius ? (
        <WholePicture url={url} radius={Number(borderRadius)} onLoadEnd={() => setSettled(url)} />
      ) : url ? (
        <CachedImage
          url={url}
          priority="normal"
          contentFit={isWhole ? 'contain' : 'cover'}
          // An iPhone makes it fit into its frame first, which leaves too little of what is cut to it then.
          detail={isWhole || platform === 'android' ? 1 : 2}
          onLoadEnd={() => setSettled(url)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {url && settled !== url ? (
        <View style={[StyleSheet.absoluteFill, styles.waiting]}>
          <ActivityIndicator size="large" color={colors.primary} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: 0.5,
    borderColor: colors.borderDivisionColor,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  waiting: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bgPrimary },
});
