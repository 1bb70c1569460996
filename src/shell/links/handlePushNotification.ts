import { MixPanelTrack } from '@/core/analytics';
import { openLink } from '@/core/helpers';
import { afterCall, open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { actions, getState } from '@/core/store';
import { platform } from '@/device/platform';
import type { PushClick } from '@/device/push';

import { refreshAtStart } from '../startUp/refreshAtStart';

import { pushTarget, type PushPayload, type PushTarget } from './pushTarget';

const DELAY = 100;
const soon = (go: () => void) => void setTimeout(() => afterCall(go), DELAY);

function follow(target: PushTarget) {
  switch (target.do) {
    case 'reviews':
      return soon(() => open('Reviews', { hasNew: true }));
    case 'tour':
      return soon(() => {
        actions.showProductTour(true);
        open('Order', { productTourBack: false });
      });
    case 'refresh':
      return void refreshAtStart();
    case 'order':
      return soon(() =>
        open('OrderConversation', { ...target.params, orderStatusList: getState().orderStatusList }),
      );
    case 'job':
      return soon(() => open('JobDetails', { jobId: target.jobId }));
    case 'openUrl':
      return openLink(target.url);
    case 'nothing':
  }
}

export function handlePushNotification({ additionalData }: PushClick) {
  try {
    ShowMessage.consoleLog(additionalData);
    const target = additionalData && pushTarget(additionalData as PushPayload, platform);
    if (!target) return;
    MixPanelTrack.pushNotification(...target.told);
    follow(target);
  } catch (error) {
    ShowMessage.consoleError(error);
  }
}
