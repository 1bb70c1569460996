import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { postedAgo } from '@/domain/timeAgo';
import { Heading } from '@/widgets/project';

import { useOpenJob } from './openJob';
import { postedBy } from './rules';

export function PostedBy() {
  const { job, facts } = useOpenJob();
  const client = postedBy(job);
  const [now] = useState(() => new Date());
  return (
    <View>
      <Heading>Posted By</Heading>
      <View style={styles.row}>
        <Text style={[layoutStyles.regularTxtSmall, styles.client]}>
          {facts.subscriptionBlock ? masked(client) : client}
        </Text>
        <Text style={[layoutStyles.regularTxtSmall, styles.age]}>
          {postedAgo(job.created_at, now) + (job.updated_at_by_user ? ' (edited)' : '')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  client: { flex: 1, textTransform: 'capitalize' },
  age: { color: colors.bgTernary },
});
