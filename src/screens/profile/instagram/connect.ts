import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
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
export async function connect(code: string) {
  track('click connect');
  if (!accepted(await ApiCall.initInstagram({ code, redirectUri }))) return false;
  await refreshSeller();
  ShowMessage.message('Instagram Connected Successfully');
  track('connected successfully');
  return true;
}
