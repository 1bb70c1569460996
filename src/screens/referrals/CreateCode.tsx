import { accepted, ApiCall, COMMON_FAILURE } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { refreshSeller } from '@/core/refresh';
import { layoutStyles } from '@/core/theme';
import { BusyButton, CentredText } from '@/widgets';

import { track } from './track';

/** The server puts the code into the seller's record, which brings up the link. */
async function generateReferralLink() {
  track('create_referral_code');
  if (!accepted(await ApiCall.generateReferralLink())) return;
  if (!(await refreshSeller())) ShowMessage.message(COMMON_FAILURE);
}

export function CreateCode() {
  const [send, busy] = useSend('referral code');
  return (
    <>
      <CentredText style={[layoutStyles.regularTxtSmall, layoutStyles.mb5]}>
        Click on below button to generate you unique referral code.
      </CentredText>
      <BusyButton label="Create Referral Code" busy={busy} onPress={() => void send(generateReferralLink)} />
    </>
  );
}
