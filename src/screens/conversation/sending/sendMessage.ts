import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { sessionNumber } from '@/core/session';
import { getSeller, getState } from '@/core/store';
import {
  conversationRules,
  findContactDetails,
  handleInstagramUserName,
  holdsAny,
  meetingHosts,
  withoutHandle,
} from '@/domain/contactFilter';
import { draftOf } from '@/domain/drafts';

import { handleSendMessageSuccess } from './afterSending';
import type { Press, Warnings } from './chat';
import { checkSellerRole, isExempt, isPastQuietLimit, preparedText, verdictOn } from './rules';

type Message = Parameters<typeof ApiCall.sendMessageV2>[0];

/** One press on send: the draft of the order goes out, or the seller is shown why it doesn't. */
export async function sendMessage(press: Press): Promise<Partial<Warnings>> {
  const { order, orderId, paid } = press.chat;
  const session = sessionNumber();
  const seller = getSeller() ?? ({} as SellerDetails);
  const filtered = checkSellerRole(seller) && !isExempt(seller, order);
  const files = getState().attachmentLinksOrder;

  const draft = draftOf(orderId);
  const typed = draft.read();
  const prepared = preparedText(typed);
  const handle = filtered && handleInstagramUserName(prepared, seller.insta_link);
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
    MixPanelTrack.sendMessage(request, order?.seller_id);
    const hasComeIn = press.chat.expectMessage(request);
    const response = await ApiCall.sendMessageV2(request);
    const isPaused = !response?.data?.success && response?.data?.suspend;
    if (isPaused && press.now()) return { showSuspendArtistModal: true };
    // On a bad line the reply gets lost more often than the message: it mustn't be sent twice.
    const isAnswered = typeof response?.data?.success === 'boolean';
    const hasArrived = !isAnswered && (await hasComeIn());
    if (!hasArrived && !accepted(response)) return {};
    if (!hasArrived) press.now()?.showPosted(request);
    press.now()?.closeTips();
    draft.sent(text);
    // Whoever has signed in since must not act on this order.
    if (session === sessionNumber()) handleSendMessageSuccess(press, files).catch(ShowMessage.consoleError);
    return { sendAnyway: false, phoneNumberBlocked: [] };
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
