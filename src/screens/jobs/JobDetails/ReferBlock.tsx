import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Heading } from '@/widgets/project';

import { ReferEarnJob } from '../refer';

import { useOpenJob } from './openJob';

export function ReferBlock() {
  const { job, listType } = useOpenJob();
  if (listType !== 'refer') return null;
  return (
    <View style={styles.block}>
      <Heading>Referral Scheme: Refer This Job to Your Network!</Heading>
      <Text style={layoutStyles.regularTxtSmall}>
        Join our Refer & Earn program and help us find top talent for this job. Share opportunities with your
        network and earn 5% commission rewards when your referrals get hired on the platform. It’s a win-win
        for everyone!
      </Text>
      <ReferEarnJob jobDetails={job} btnType="regular" source="job details bottom" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 15, borderRadius: 10, backgroundColor: colors.mintColor },
});
