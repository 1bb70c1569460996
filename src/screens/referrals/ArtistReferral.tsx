import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useRecords } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { compareMoney } from '@/domain/money';
import { ReferralStepOneIcon, ReferralStepThreeIcon, ReferralStepTwoIcon } from '@/icons';
import { CentredText, NotThere, ScrollPage } from '@/widgets';

import { CreateCode } from './CreateCode';
import { referralLinkOf } from './rules';
import { ShareCode } from './ShareCode';
import { track } from './track';

const steps = [
  [ReferralStepOneIcon, 'Share your unique referral link.'],
  [ReferralStepTwoIcon, 'Your friends use Quellary to complete a project.'],
  [
    ReferralStepThreeIcon,
    'We’ll give you up to 10%* commission for the completion of each of the first 3 projects. Score!',
  ],
] as const;

/** Top artists bring in their friends, and are thanked for it. */
export function ArtistReferral() {
  const load = useRecords('seller');
  const seller = useSeller();
  useEffect(() => track('page_visit'), []);

  if (!seller) return <NotThere {...load} />;
  const { wallet_amount, currency, first_name } = seller;
  const link = referralLinkOf(seller);
  return (
    <ScrollPage contentContainerStyle={styles.content}>
      {compareMoney(wallet_amount, 0) !== 0 && (
        <Text style={styles.wallet}>
          <Text style={layoutStyles.boldTxt}>Wallet Amount:</Text>
          {` ${[currency, wallet_amount].filter(Boolean).join(' ')}`}
        </Text>
      )}
      <CentredText style={layoutStyles.regularTxtSmall}>
        Available as part of Gold Artists benefits
      </CentredText>
      <CentredText accessibilityRole="header" style={layoutStyles.pageTitleTextTernary}>
        {`${first_name ?? ''}, earn upto 10% Commission for everyone you refer.`}
      </CentredText>
      <View style={styles.steps}>
        {steps.map(([Icon, text]) => (
          <View key={text} style={styles.step}>
            <View style={styles.circle}>
              <Icon width={24} height={24} />
            </View>
            <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{text}</Text>
          </View>
        ))}
      </View>
      {link ? <ShareCode referralLink={link} /> : <CreateCode />}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingVertical: 20 },
  wallet: {
    ...layoutStyles.regularTxtSmall,
    alignSelf: 'flex-end',
    paddingVertical: 6,
    paddingHorizontal: 12,
    marginBottom: 20,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.secondary,
  },
  steps: { gap: 20, marginVertical: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.black,
  },
  text: { flex: 1 },
});
