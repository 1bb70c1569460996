import { MixPanelTrack } from '@/core/analytics';
import { sites } from '@/core/config';
import { open } from '@/core/navigation';
import { getSeller } from '@/core/store';

/** `pathname` names the place that led there in the reports. */
export function openConversationPolicy(pathname: string) {
  const seller = getSeller();
  MixPanelTrack.conversationPolicy(seller?.seller_id, seller?.email, pathname);
  open('WebViewScreen', { link: `${sites.public}/conv-policy`, title: 'Conversation Policy' });
}
