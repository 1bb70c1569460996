import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Job, JobListType } from '@/core/records';
import { colors } from '@/core/theme';
import { Pressable } from '@/widgets';

import { openJobPage } from '../openJobPage';
import { cardStyles } from '../styles';
import { useJobFacts } from '../useJobFacts';

import { Posted } from './Posted';
import { Standing } from './Standing';
import { Wanted } from './Wanted';

interface Props {
  item: Job;
  jobListType: JobListType;
}

/** One open job in the list of a live seller. */
export function JobBlock({ item, jobListType }: Props) {
  const facts = useJobFacts(item, jobListType);
  const [pressed, setPressed] = useState(false);

  const press = {
    onPress: () => openJobPage(item, jobListType),
    onPressIn: () => setPressed(true),
    onPressOut: () => setPressed(false),
  };
  return (
    <View testID="job" style={[cardStyles.card, pressed && styles.pressed]}>
      <Pressable accessibilityRole="button" {...press} style={[cardStyles.upper, cardStyles.facts]}>
        <Wanted job={item} isMasked={facts.isMasked} />
      </Pressable>
      {/* Beside the button, not in it: screen readers find here what explains itself when pressed. */}
      <Pressable accessible={false} tabIndex={-1} {...press} style={[cardStyles.lower, styles.rest]}>
        <Standing job={item} facts={facts} listType={jobListType} />
        <Posted job={item} isInternational={facts.isInternational} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: colors.secondaryPrimary },
  rest: { gap: 8 },
});
