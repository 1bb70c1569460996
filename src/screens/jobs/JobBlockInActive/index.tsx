import { StyleSheet, Text, View } from 'react-native';

import { ShowMessage } from '@/core/notices';
import type { Job } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { jobState } from '@/domain/jobFacts';
import { plainText } from '@/domain/project';
import { Pressable } from '@/widgets';
import { Mark } from '@/widgets/project';

import { CompleteProfile } from '../CompleteProfile';
import { isComplete, whyNotYet } from '../notLive';
import { postedText } from '../rules';
import { cardStyles, chipStyles } from '../styles';

import { previewOf } from './rules';

const labels = { open: 'Open', paused: 'Open', closed: 'Closed', hired: 'Hired' };

interface LineProps {
  kind: 'size' | 'duration' | 'client';
  children: string;
}

const Line = ({ kind, children }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.mark}>
      <Mark kind={kind} size={kind === 'size' ? 25 : 20} color={colors.lavenderColor} />
    </View>
    <Text style={[layoutStyles.regularTxtExtraSmall, styles.value, kind === 'client' && styles.name]}>
      {children}
    </Text>
  </View>
);

/** One open job, as it is shown to a seller who isn't live yet: to read, not to answer. */
export function JobBlockInActive({ item }: { item: Job }) {
  const seller = useSeller();
  const { title, budget, size, deadline, client } = previewOf(item, seller);
  const explain = () => ShowMessage.message(whyNotYet(seller));
  return (
    <View testID="job" style={cardStyles.card}>
      <Pressable accessibilityRole="button" onPress={explain} style={[cardStyles.upper, styles.facts]}>
        <View style={cardStyles.line}>
          <Text style={cardStyles.title}>{title}</Text>
          {budget && <Text style={cardStyles.budget}>{budget}</Text>}
        </View>
        <Text numberOfLines={2} style={cardStyles.about}>
          {plainText(item.job_description)}
        </Text>
        {size && <Line kind="size">{size}</Line>}
        {Boolean(deadline) && <Line kind="duration">{deadline}</Line>}
        <Line kind="client">{client}</Line>
      </Pressable>
      {!isComplete(seller) && <CompleteProfile />}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={explain}
        style={[cardStyles.lower, cardStyles.foot]}
      >
        <Text style={[chipStyles.chip, chipStyles.mint]}>{labels[jobState(item.status)]}</Text>
        <Text style={[cardStyles.footText, styles.posted]}>{postedText(item)}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 25, alignItems: 'center' },
  value: { flexShrink: 1, color: colors.lavenderColor },
  name: { textTransform: 'capitalize' },
  posted: { flex: 1, textAlign: 'right' },
});
