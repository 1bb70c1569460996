import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, isAnswered, resultOf, type JobAnswer } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Job, SellerDetails } from '@/core/records';
import { actions, getSeller } from '@/core/store';
import {
  findContactDetails,
  handleInstagramUserName,
  jobAnswerRules,
  withoutHandle,
} from '@/domain/contactFilter';
import { draftOf } from '@/domain/drafts';
import type { JobFacts } from '@/domain/jobFacts';

import { fetchJob } from '../loadJob';

import { answerTo, draftOfJob, preparedText, verdictOn, type Outgoing } from './rules';

const FAILURE =
  'An error occurred. Please try again later. If the issue persists, please contact support for assistance. ' +
  'Please include a screenshot to help us resolve the issue faster.';

const SUCCESS =
  'Your message has been sent to the client. When the client replies, it will show up as an order in the ' +
  '"Orders & Inquiries"';

/** What the seller sees after a press on send that didn't simply go out. */
export interface Warnings {
  /** The warning that lets the seller send all the same. */
  sensitiveModal: boolean;
  /** The notice that lists what must go. */
  sensitiveLink: boolean;
  linksBlocked: string[];
  phoneNumberBlocked: string[];
  /** The seller has read the warning. Holds until an answer has gone out. */
  sendAnyway: boolean;
}

interface Press {
  job: Job;
  facts: JobFacts;
  sendAnyway: boolean;
  once: Once;
  /** Told once the client has the answer, with the order that it opened if the server has said that too. */
  sent: (order: number | undefined) => void;
  reload: () => unknown;
  /** As `useSend` gives it. */
  named: (notice: string) => string;
}

/** One press on send: what is typed for a job goes to its client, or the seller is shown why it doesn't. */
export async function sendAnswer({
  job,
  facts,
  sendAnyway,
  once,
  sent,
  reload,
  named,
}: Press): Promise<Partial<Warnings>> {
  const seller = getSeller() ?? ({} as SellerDetails);
  const draft = draftOf(draftOfJob(job.id));
  const typed = draft.read();
  const files = draft.files();
  const handle = handleInstagramUserName(typed, seller);
  const text = handle ? withoutHandle(typed, handle) : typed;
  draft.write(text);

  if (!text.trim()) {
    ShowMessage.message('Message is Required');
    return {};
  }
  const answer = answerTo(job, text, files);
  const { discount_commission } = job;

  async function sendMessageApiCall(body: JobAnswer): Promise<Partial<Warnings>> {
    let reply: Awaited<ReturnType<typeof ApiCall.jobListSendMessage>>;
    const done = await once({
      content: body,
      async write() {
        MixPanelTrack.sendMessageFindJobs(
          body,
          seller.seller_id,
          facts.isInternational,
          facts.subscriptionBlock,
          facts.subscriptionBlockBlur,
          discount_commission,
          facts.isInterstate,
        );
        reply = await ApiCall.jobListSendMessage(body);
        return reply;
      },
      trace: { job: job.id, text, files } satisfies Outgoing,
      async hasArrived(answer) {
        const now = await fetchJob(answer.job);
        return now === undefined ? undefined : Boolean(now?.applied);
      },
      async onArrival(answer) {
        await draft.sent(answer);
        actions.reloadJobList(true);
        sent(resultOf(reply)?.order_id);
      },
      failure: FAILURE,
    });
    // The seller may have answered on another phone, or the client has closed the job.
    if (!done && isAnswered(reply)) void reload();
    if (!done) return {};
    ShowMessage.message(named(SUCCESS));
    return { sendAnyway: false };
  }

  const found = findContactDetails(text, seller, jobAnswerRules);
  const numbers = found.phoneNumbers.join(',');
  const track = (action: string, phoneNumbers = '', links = '') =>
    MixPanelTrack.sendMessageSensitiveInformationFindJobs(
      answer,
      seller.seller_id,
      action,
      seller.email,
      phoneNumbers,
      links,
      facts.isInternational,
      discount_commission,
      facts.isInterstate,
    );

  switch (verdictOn(found)) {
    case 'fine':
      return sendMessageApiCall(answer);
    case 'blocked':
      if (numbers) track('sent - phone number', numbers);
      track('links/email', '', found.links.join(','));
      return {
        sensitiveLink: true,
        linksBlocked: [...found.phoneNumbers, ...found.links],
        phoneNumberBlocked: found.phoneNumbers,
      };
    case 'warned':
      track(sendAnyway ? 'sent' : 'view');
      if (!sendAnyway) return { sensitiveModal: true };
      return sendMessageApiCall({ ...answer, sensitive_info: preparedText(text) });
  }
}
