import { Text } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { sites } from '@/core/config';
import { open } from '@/core/navigation';
import { getList } from '@/core/store';
import { layoutStyles } from '@/core/theme';

interface LinkProps {
  label: string;
  onPress: () => void;
}

const Link = ({ label, onPress }: LinkProps) => (
  <Text
    accessibilityRole="link"
    onPress={onPress}
    style={[layoutStyles.primaryText, layoutStyles.linkBoldText, layoutStyles.textDecorationUnderline]}
  >
    {label}
  </Text>
);

export function PolicyLinks({ onLeave }: { onLeave: () => void }) {
  const show = (page: string, title: string) => {
    open('WebViewScreen', { link: `${sites.public}/${page}`, title });
    onLeave();
  };

  const showConversationPolicy = () => {
    const seller = getList().sellerDetails[0];
    MixPanelTrack.conversationPolicy(seller?.seller_id, seller?.email, '/order');
    show('conv-policy', 'Conversation Policy');
  };

  return (
    <>
      To learn more please visit our <Link label="conversation policy" onPress={showConversationPolicy} />
      {' and '}
      <Link label="terms & conditions." onPress={() => show('terms', 'Terms & Conditions')} />
    </>
  );
}
