import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { refreshSeller } from '@/core/refresh';
import { getSeller } from '@/core/store';

import { redirectUri } from './rules';

function track(action: string) {
  const seller = getSeller();
  const name = `${seller?.first_name ?? ''} ${seller?.last_name ?? ''}`;
  MixPanelTrack.connectInstagram(seller?.seller_id, name, seller?.email, seller?.country, action);
}

/** The server asks Instagram about the code, which is good for one time. */
export async function connect(once: Once, code: string) {
  track('click connect');
  const connected = await once({
    content: 'connected',
    write: () => ApiCall.initInstagram({ code, redirectUri }),
    hasArrived: async () => {
      const now = await refreshSeller();
      return now && now.insta_user_id != null;
    },
  });
  if (!connected) return false;
  if (connected.reply) await refreshSeller();
  ShowMessage.message('Instagram Connected Successfully');
  track('connected successfully');
  return true;
}
