import { StyleSheet, Text, View } from 'react-native';

import type { ReferredArtist } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { StepTracker } from '@/widgets';

import { emailOf, nameOf, stepsOf } from './rules';

export const ReferralDetailsBlock = ({ data }: { data: ReferredArtist }) => (
  <View testID="referral" style={styles.card}>
    <Text style={layoutStyles.regularTxtSmall}>
      <Text style={layoutStyles.semiBoldTxt}>Name: </Text>
      {nameOf(data)}
    </Text>
    <Text style={layoutStyles.regularTxtSmall}>
      <Text style={layoutStyles.semiBoldTxt}>Email: </Text>
      {emailOf(data)}
    </Text>
    <View style={styles.steps}>
      <StepTracker steps={stepsOf(data)} across />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 15,
    marginHorizontal: '5%',
    marginBottom: 15,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.black,
    borderRadius: 10,
    backgroundColor: colors.bgQuaternary,
  },
  steps: { marginTop: 12 },
});
