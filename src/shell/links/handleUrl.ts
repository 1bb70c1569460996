import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { afterCall, open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { isSignedIn } from '@/core/session';
import { getSeller, getState } from '@/core/store';

import { appLinkTarget } from './appLinks';
import { webLinkTarget, type LinkTarget } from './webLinks';

const DELAY = 500;

function go(target: LinkTarget) {
  if (target.route === 'JobDetails') return open('JobDetails', { jobId: target.jobId });
  if (target.route !== 'OrderConversation') return open(target.route);
  return open('OrderConversation', {
    title: '',
    orderId: target.orderId,
    userFirst: '',
    userLast: '',
    userId: '',
    isRead: true,
    artistEmail: getSeller()?.email ?? undefined,
    orderStatusList: getState().orderStatusList,
    dummyOrder: false,
  });
}

/** A link that reaches the app while it runs. */
export function handleUrl(link: string) {
  try {
    const own = appLinkTarget(link);
    if (own) return afterCall(() => open(own.name as 'JobDetails', own.params as { jobId: string }));
    const target = webLinkTarget(link, isSignedIn());
    if (!target) return;
    MixPanelTrack.universalLinking(...sellerFacts(), link, target.route);
    setTimeout(() => afterCall(() => go(target)), DELAY);
  } catch (error) {
    ShowMessage.consoleError(error);
  }
}
