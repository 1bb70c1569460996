import { sites } from '@/core/config';
import { openConversationPolicy } from '@/core/helpers';
import { open } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';

import { TextLink } from '../TextLink';

interface LinkProps {
  label: string;
  onPress: () => void;
}

const Link = ({ label, onPress }: LinkProps) => (
  <TextLink
    onPress={onPress}
    style={[layoutStyles.primaryText, layoutStyles.linkBoldText, layoutStyles.textDecorationUnderline]}
  >
    {label}
  </TextLink>
);

export function PolicyLinks({ onLeave }: { onLeave: () => void }) {
  const showConversationPolicy = () => {
    openConversationPolicy('/order');
    onLeave();
  };

  const showTerms = () => {
    open('WebViewScreen', { link: `${sites.public}/terms`, title: 'Terms & Conditions' });
    onLeave();
  };

  return (
    <>
      To learn more please visit our <Link label="conversation policy" onPress={showConversationPolicy} />
      {' and '}
      <Link label="terms & conditions." onPress={showTerms} />
    </>
  );
}
