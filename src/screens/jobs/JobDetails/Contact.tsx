import { dial, openOrTell } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import { fetchBuyerContact } from '@/domain/buyerContact';
import { Fact } from '@/widgets/project';

import { useOpenJob } from './openJob';

/** How the client can be reached without the platform, for who bought the lead. */
export function Contact() {
  const { job } = useOpenJob();
  const { data: buyer } = useLoad(() => fetchBuyerContact(job), {
    of: job.user_id,
    when: job.purchased === 'true',
    onFocus: true,
  });
  const { mobile, email } = (job.purchased === 'true' && buyer) || {};
  return (
    <>
      {mobile ? (
        <Fact shape="wide" kind="call" label="Mobile Number" onPress={() => void dial(mobile)}>
          {mobile}
        </Fact>
      ) : null}
      {email ? (
        <Fact
          shape="wide"
          kind="mail"
          label="Email Address"
          onPress={() => void openOrTell(`mailto:${email}`)}
        >
          {email}
        </Fact>
      ) : null}
    </>
  );
}
