import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { getSeller } from '@/core/store';
import {
  conversationRules,
  findContactDetails,
  handleInstagramUserName,
  holdsAny,
  meetingHosts,
  withoutHandle,
} from '@/domain/contactFilter';
import { draftOf } from '@/domain/drafts';
import { refusal } from '@/screens/documents';
import { renewPapers } from '@/screens/quotes';

import { handleSendMessageSuccess } from './afterSending';
import type { Press, Warnings } from './chat';
import { checkSellerRole, isExempt, isPastQuietLimit, preparedText, verdictOn } from './rules';

type Message = Parameters<typeof ApiCall.sendMessageV2>[0];

/** One press on send: the draft of the order goes out, or the seller is shown why it doesn't. */
export async function sendMessage(press: Press): Promise<Partial<Warnings>> {
  const { order, orderId, paid } = press.chat;
  const onArrival = handleSendMessageSuccess(press);
  const seller = getSeller() ?? ({} as SellerDetails);
  const filtered = checkSellerRole(seller) && !isExempt(seller, order);

  const draft = draftOf(orderId);
  const files = draft.files();
  const typed = draft.read();
  const prepared = preparedText(typed);
  const handle = filtered && handleInstagramUserName(prepared, seller);
  const text = handle ? withoutHandle(typed, handle) : typed;
  draft.write(text);

  const isBlank = text.trim() === '';
  if (isBlank && !files.length) {
    ShowMessage.message('Message is Required');
    return {};
  }

  const message: Message = {
    chat_img: files.map(({ link }) => link).join(','),
    message: isBlank ? '' : handle ? withoutHandle(prepared, handle) : prepared,
    message_from: 'S',
    order_id: orderId,
    sent_via: 'mobile_app',
    paid_order: paid ? 1 : 0,
  };

  async function sendMessageApiCall(request: Message): Promise<Partial<Warnings>> {
    const { message: words, chat_img } = request;
    const sent = await press.chat.traceOf({ message: words, chat_img });
    // Without the conversation nobody could tell afterwards whether the message is in it.
    if (!sent) {
      ShowMessage.message(COMMON_FAILURE);
      return {};
    }
    await draft.keep();
    let showSuspendArtistModal = false;
    const isSent = await press.once({
      content: [words, chat_img],
      trace: { ...sent, text, files },
      async write() {
        const problem = await renewPapers(orderId, files);
        if (problem) return refusal(problem);
        MixPanelTrack.sendMessage(request, order?.seller_id);
        const response = await ApiCall.sendMessageV2(request);
        if (response?.data?.success) press.now()?.showPosted(sent);
        return response;
      },
      hasArrived: press.chat.hasArrived,
      onArrival,
      refusal({ data }) {
        showSuspendArtistModal = Boolean(data?.suspend && press.now());
        return showSuspendArtistModal ? '' : undefined;
      },
    });
    if (isSent) return { sendAnyway: false, phoneNumberBlocked: [] };
    return showSuspendArtistModal ? { showSuspendArtistModal } : {};
  }

  if (!filtered) return sendMessageApiCall(message);

  const withText: Message = { ...message, sensitive_info: prepared };
  const found = findContactDetails(text, seller, conversationRules, { emailsAllowed: paid });
  const phoneNumberBlocked = found.phoneNumbers;
  const numbers = phoneNumberBlocked.join(',');
  const track = (action: string, links: string) =>
    MixPanelTrack.sendMessageSensitiveInformation(message, order?.seller_id, seller.email, action, links);

  switch (verdictOn(found, text, press.blockPhone)) {
    case 'fine':
      return sendMessageApiCall(message);
    case 'blocked': {
      if (isPastQuietLimit(seller, order, paid)) return sendMessageApiCall(withText);
      const linksBlocked = press.blockPhone ? [...found.links, ...phoneNumberBlocked] : found.links;
      track('links/email', linksBlocked.join(','));
      return { sensitiveLink: true, linksBlocked, emailsBlocked: found.emails, phoneNumberBlocked };
    }
    case 'warned': {
      const hasMeetingLinks = holdsAny(text, meetingHosts);
      if (!press.sendAnyway) {
        track('view', numbers);
        return { modalVisible: true, phoneNumberBlocked, hasMeetingLinks };
      }
      if (!numbers) {
        track('sent', '');
        return sendMessageApiCall(hasMeetingLinks ? withText : message);
      }
      MixPanelTrack.sendMessageSensitiveInformationContainsNumber(
        message,
        order?.seller_id,
        seller.email,
        'sent - phone number',
        numbers,
      );
      return sendMessageApiCall(withText);
    }
  }
}
