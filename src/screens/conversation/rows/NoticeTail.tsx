import { MixPanelTrack } from '@/core/analytics';
import { openHelpArticle } from '@/core/helpers';
import type { ChatMessage } from '@/core/records';
import { getSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { useOpenOrder } from '@/screens/openOrder';
import { TextLink } from '@/widgets';

import { openProjectDetails } from '../project';

const articles: Record<string, [id: number, title: string]> = {
  'order-summary-reminder-email': [8094004, 'What is a Summary Email to the Customer'],
  'payment-hold': [6324363, 'What is Request to Release Payment'],
};

interface LinkProps {
  text: string;
  onPress: () => void;
}

const Link = ({ text, onPress }: LinkProps) => (
  <TextLink onPress={onPress} style={[layoutStyles.boldTxt, layoutStyles.textDecorationUnderline]}>
    {text}
  </TextLink>
);

/** What the kind of a notice adds to its words. */
export function NoticeTail({ row }: { row: ChatMessage }) {
  const { order, orderId } = useOpenOrder();
  const kind = row.notification_type ?? '';

  function viewShippingDetails() {
    const seller = getSeller();
    MixPanelTrack.shippingDetails(
      seller?.seller_id,
      'View Popup',
      orderId,
      seller?.subscription_role ?? '',
      seller?.subscribed ?? '',
    );
    openProjectDetails(order);
  }

  if (articles[kind]) return <Link text="Learn More" onPress={() => openHelpArticle(...articles[kind])} />;
  if (kind === 'masked-number-purchased') return order?.number_assigned;
  if (kind === 'shipping-address') {
    return <Link text="View Shipping Details" onPress={viewShippingDetails} />;
  }
  return null;
}
