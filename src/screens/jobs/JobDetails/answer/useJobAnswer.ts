import { useState } from 'react';

import { useSend } from '@/core/hooks';

import { tellJobChanged } from '../../changes';
import { useOpenJob } from '../openJob';
import { titleOf } from '../rules';

import { sendingOf } from './rules';
import { sendAnswer, type Warnings } from './sendAnswer';

const none: Warnings = {
  sensitiveModal: false,
  sensitiveLink: false,
  linksBlocked: [],
  phoneNumberBlocked: [],
  sendAnyway: false,
};

/** Sends what waits in the message box of the open job. */
export function useJobAnswer() {
  const { job, facts, isHere, reload } = useOpenJob();
  const title = `Answer to ${titleOf(job)}`;
  const [send, isSending, named] = useSend(sendingOf(job.id), { title, isHere });
  const [warnings, setWarnings] = useState(none);
  const warn = (changes: Partial<Warnings>) => setWarnings((shown) => ({ ...shown, ...changes }));

  const sent = (order: number | undefined) =>
    tellJobChanged(job.id, order ? { applied: 1, orders: order } : { applied: 1 });

  async function run(sendAnyway: boolean) {
    const press = { job, facts, sendAnyway, sent, reload, named };
    warn((await send((once) => sendAnswer({ ...press, once }))) ?? {});
  }

  return {
    ...warnings,
    isSending,
    sendMessage: () => void run(warnings.sendAnyway),
    sendMsgAnyway() {
      warn({ sensitiveModal: false, sendAnyway: true });
      void run(true);
    },
    closeSensitiveModal: () => warn({ sensitiveModal: false }),
    sensitiveLinkOff: () => warn({ sensitiveLink: false, linksBlocked: [] }),
  };
}
