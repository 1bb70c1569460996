import { helpPage, openIntercomArticle } from '@/core/helpers';
import { getState } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { openUrl } from '@/device/links';

import { CentredText } from '../CentredText';
import { TextLink } from '../TextLink';

const ARTICLE = 6277521;

function learnMore() {
  if (getState().testMode) void openUrl(helpPage(ARTICLE));
  else openIntercomArticle(ARTICLE);
}

/** Offered in place of a phone number. */
export const CallingFeature = () => (
  <CentredText style={[modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf]}>
    It looks like you have tried sharing your contact number. Try our built-in{' '}
    <TextLink
      onPress={learnMore}
      style={[layoutStyles.primaryBoldText, layoutStyles.linkBoldText, layoutStyles.textDecorationUnderline]}
    >
      Calling Feature - Learn More
    </TextLink>
  </CentredText>
);
