import { Text } from 'react-native';

import { layoutStyles, modalStyles } from '@/core/theme';
import { CentredText } from '@/widgets';

const body = [modalStyles.modalTxtLinkWrapTxt, layoutStyles.my5];
const bold = [...body, layoutStyles.boldTxt];

/** What the seller agrees to, up to the signature. */
export const AgreementText = () => (
  <>
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      Job Confirmation and Platform Agreement
    </CentredText>
    <Text style={body}>
      You&apos;ve received a high-budget job enquiry! To proceed, you must agree to the following:
    </Text>
    <Text style={bold}>1. Platform Use:</Text>
    <Text style={body}>
      All invoicing and payments for this job and future jobs with this client for 36 months must be processed
      through Quellary. This ensures compliance with our commission % policy.
    </Text>
    <Text style={bold}>2. Legal Compliance:</Text>
    <Text style={body}>
      Direct invoicing outside the platform and failure to pay the commission are serious violations of our
      terms and conditions. Such actions will result in legal proceedings under state and federal laws in the
      USA, including recovery of lost commissions and additional damages.
    </Text>
    <Text style={body}>
      By clicking &quot;Agree,&quot; you confirm acceptance of these terms and commit to processing this job
      exclusively through the Quellary platform.
    </Text>
    <Text style={bold}>Your signature:</Text>
  </>
);
