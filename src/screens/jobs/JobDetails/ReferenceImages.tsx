import { StyleSheet, View } from 'react-native';

import { linksOf, ShowAttachment } from '@/screens/attachments';
import { Heading } from '@/widgets/project';

import { useOpenJob } from './openJob';

/** What the client has in mind. */
export function ReferenceImages() {
  const { job, facts } = useOpenJob();
  const links = linksOf(job.images);
  if (facts.subscriptionBlock || !links.length) return null;
  return (
    <View>
      <Heading>Reference Images</Heading>
      <View style={styles.tiles}>
        <ShowAttachment key={links.length} arrayOfAttachments={links} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 6 } });
