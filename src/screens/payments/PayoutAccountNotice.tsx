import { Text } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';
import { InPlaceNotice, TextLink } from '@/widgets';

import { ConnectStripe } from './ConnectStripe';

const openIntroduction = () => openHelpArticle(6324006, 'Introduction to Quellary Pay');

/** Stands where the seller would write to a client while the payout account isn't complete. */
export const PayoutAccountNotice = ({ source }: { source: 'orders-inquiries' | 'find-jobs' }) => (
  <InPlaceNotice title="Connect to Quellary Pay">
    <Text style={layoutStyles.connectStripeInfoTxt}>
      Please connect to
      <TextLink onPress={openIntroduction} style={[layoutStyles.semiBoldTxt, layoutStyles.primaryText]}>
        {' Quellary Pay (Stripe)'}
      </TextLink>{' '}
      to receive payments from clients. If you are having issues connecting, please use the chat button to
      talk to our team.
    </Text>
    <ConnectStripe source={source} />
  </InPlaceNotice>
);
