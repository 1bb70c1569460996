/*
 * Shows who posted the job and, beside it, the day on which the job was created. The date is left
 * out for orders of the type 'send_message'.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { Heading } from '@/widgets/project';

import { postedBy } from '../rules';
import { projectStyles } from '../styles';

import type { JobProject } from './project';

export function PostedBy({ project: { job, order, blocked } }: { project: JobProject }) {
  // One finished string such as 'Ann L |  (Business  | Café)', so for a blocked order the name and
  // the company are masked together.
  const client = postedBy(job);
  return (
    <View style={styles.block}>
      <Heading>Posted By</Heading>
      <View style={styles.row}>
        <Text style={[projectStyles.words, styles.client]}>{blocked ? masked(client) : client}</Text>
        {order.type_of_order !== 'send_message' && (
          <Text style={layoutStyles.regularTxtSmall}>{formatDate(job.created_at, 'DD/MM/YYYY')}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: 8 },
  row: { flexDirection: 'row', gap: 10 },
  client: { flex: 1 },
});
