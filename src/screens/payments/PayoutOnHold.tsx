import { Text, type StyleProp, type TextStyle } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';
import { TextLink } from '@/widgets';

const PAYMENT_STRUCTURE = 9739146;

/** How the marketplace takes its part of what is paid out. */
export const explainPaymentStructure = (title = 'New Payment Structure at Quellary') =>
  openHelpArticle(PAYMENT_STRUCTURE, title);

interface Props {
  onLearnMore?: () => void;
  style?: StyleProp<TextStyle>;
}

/** Tells why released money isn't in the bank yet. */
export const PayoutOnHold = ({ onLearnMore = () => explainPaymentStructure(), style }: Props) => (
  <Text style={[layoutStyles.regularTxtExtraSmall, style]}>
    The payout is on hold and will be released upon the project’s completion.{' '}
    <TextLink onPress={onLearnMore} style={layoutStyles.textDecorationUnderline}>
      Learn More
    </TextLink>
  </Text>
);
