import { StyleSheet, Text } from 'react-native';

import { open } from '@/core/navigation';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { leadOfJob } from '@/domain/tiers';
import { AddCardDetails, BlockOrderDetails } from '@/screens/membership';
import { PayoutAccountNotice } from '@/screens/payments';
import { BusyButton, InPlaceNotice } from '@/widgets';

import { useOpenJob } from './openJob';
import type { Foot } from './rules';

/** Says why the seller can't answer yet, and leads to where that is mended. */
export function Gate({ gate }: { gate: Foot }) {
  const { job } = useOpenJob();
  switch (gate) {
    case 'payout':
      return <PayoutAccountNotice source="find-jobs" />;
    case 'membership':
      return <BlockOrderDetails lead={leadOfJob(job)} />;
    case 'portfolio':
      return (
        <InPlaceNotice>
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
            You need at least 4 images in an art category to apply for jobs in that category. Please upload
            more artwork to access these jobs.
          </Text>
          <BusyButton
            label="Upload Here"
            onPress={() => open('Portfolio', { navigateTo: job.category_id ?? undefined })}
            style={styles.button}
            textStyle={buttonStyles.btntxtSmall}
          />
        </InPlaceNotice>
      );
    case 'card':
      return <AddCardDetails id={job.id} pathname="/find-jobs" />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ button: { width: 120, minHeight: 40 } });
