import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { ReferralStepOneIcon, ReferralStepThreeIcon, ReferralStepTwoIcon } from '@/icons';
import { CentredText } from '@/widgets';

import { ReferPicture } from './ReferPicture';

const steps = [
  [ReferralStepOneIcon, 'Fill in the details, and the artist will join via your unique referral link.'],
  [ReferralStepTwoIcon, 'The artist will use Quellary to complete a project.'],
  [ReferralStepThreeIcon, 'Earn up to 5% commission to your wallet. Score!'],
] as const;

/** How referring works, above the form. */
export const Scheme = () => (
  <>
    <CentredText style={[layoutStyles.regularTxtSmall, styles.about]}>
      Join our Refer & Earn program and help us find top talent for this job.
    </CentredText>
    <ReferPicture file="refer-friend__img+1.png" />
    {steps.map(([Icon, text]) => (
      <View key={text} style={styles.step}>
        <View style={styles.circle}>
          <Icon width={16} height={16} />
        </View>
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{text}</Text>
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  about: { marginBottom: 15 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 15 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.black,
  },
  text: { flex: 1 },
});
