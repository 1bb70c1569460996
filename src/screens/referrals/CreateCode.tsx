import { ApiCall, COMMON_FAILURE } from '@/core/api';
import { useSend, type Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { refreshSeller } from '@/core/refresh';
import { layoutStyles } from '@/core/theme';
import { BusyButton, CentredText } from '@/widgets';

import { referralLinkOf } from './rules';
import { track } from './track';

/** The server puts the code into the seller's record, which brings up the link. */
async function generateReferralLink(once: Once) {
  track('create_referral_code');
  const done = await once({
    content: 'code',
    isRepeatable: true,
    write: () => ApiCall.generateReferralLink(),
    async hasArrived() {
      const seller = await refreshSeller();
      return seller && Boolean(referralLinkOf(seller));
    },
  });
  if (done?.reply && !(await refreshSeller())) ShowMessage.message(COMMON_FAILURE);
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
