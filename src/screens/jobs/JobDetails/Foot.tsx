import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { LoadState } from '@/core/hooks';
import { colors, layoutStyles } from '@/core/theme';
import { NotKnown } from '@/widgets';

import { Answer } from './answer';
import { Gate } from './Gate';
import type { Foot as Content } from './rules';
import { Sent } from './Sent';

interface Props {
  content: Content;
  /** In this visit. */
  isAnsweredNow: boolean;
  isDecided: boolean;
  load: { state: LoadState; reload: () => unknown };
}

/** Below the job: what the seller can do about it, or why nothing yet. */
export function Foot({ content, isAnsweredNow, isDecided, load }: Props) {
  if (content === 'nothing') return null;
  const isSent = content === 'sent';
  return (
    <SafeAreaView edges={isSent ? ['left', 'right'] : ['left', 'right', 'bottom']} style={styles.foot}>
      {isSent ? (
        <Sent isNew={isAnsweredNow} />
      ) : !isDecided ? (
        <NotKnown {...load} />
      ) : content === 'composer' ? (
        <Answer />
      ) : (
        <Gate gate={content} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  foot: { ...layoutStyles.customBorderTop, backgroundColor: colors.white },
});
