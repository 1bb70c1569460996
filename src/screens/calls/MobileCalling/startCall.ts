import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { config } from '@/core/config';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { MobileCallingParams } from '@/core/records';
import { actions, getState } from '@/core/store';
import { placeCall, type Line } from '@/device/line';

import { isStillOpen } from '../rules';

const RING_TONE = `${config.assetsUrl}/mobile-app/audio/old_phone_ring.mp3`;

/** Leaves time to read how the call has ended. */
const UNTIL_BACK = 1900;

interface Screen {
  onRinging: () => void;
  onConnected: (at: number) => void;
  onOver: (at: number) => void;
  leave: () => void;
}

/**
 * Calls the client of an order, and tells the order how it went. However the call ends, the screen is left a moment
 * later; a screen that goes away before ends the call.
 */
export function startCall(params: MobileCallingParams, { onRinging, onConnected, onOver, leave }: Screen) {
  let line: Line | undefined;
  let connectedAt: number | undefined;
  let endedAt: number | undefined;
  let isTold = false;
  let isMuted = false;
  let isLoud = false;
  let timer: ReturnType<typeof setTimeout>;

  function tellOrder(callError = '') {
    if (isTold || !line) return;
    isTold = true;
    // By the clock, because timers sleep in a locked phone.
    const milliseconds = connectedAt === undefined ? 0 : (endedAt ?? Date.now()) - connectedAt;
    const callDuration = Math.max(0, Math.floor(milliseconds / 1000));
    actions.showCallStatusModal({ showCallStatusModal: true, callDuration, callError });
  }

  function end(notice = 'Call Disconnected') {
    ShowMessage.message(notice);
    if (endedAt !== undefined) return;
    endedAt = Date.now();
    onOver(endedAt);
    line?.hangUp();
    timer = setTimeout(() => {
      tellOrder();
      leave();
    }, UNTIL_BACK);
  }

  async function dial() {
    const { numberToCall, orderId, userId, sellerId, buyerName } = params;
    MixPanelTrack.sellerCallingBuyer(sellerId, getState().sellerDetails[0]?.email, orderId, userId);
    const token = (await ApiCall.getTwilioToken())?.data?.token;
    if (endedAt !== undefined) return;
    if (!token) return end(COMMON_FAILURE);

    const destination = {
      name: buyerName.trim(),
      ringTone: RING_TONE,
      params: { To: buyerName, OrderId: orderId, UserId: userId, SellerId: sellerId, Number: numberToCall },
    };
    line = placeCall(token, destination, {
      onRinging,
      onConnected() {
        connectedAt = Date.now();
        onConnected(connectedAt);
      },
      onEnded(error) {
        tellOrder(error);
        if (endedAt === undefined) end();
      },
      onFailed() {
        line = undefined;
        if (endedAt === undefined) end(COMMON_FAILURE);
      },
    });
    // Whoever mutes the call before it is placed doesn't want to be heard when it is.
    if (isMuted) line.mute(true);
    if (isLoud) line.toLoudspeaker(true);
  }

  void dial();

  return {
    end: () => end(),
    mute(on: boolean) {
      isMuted = on;
      line?.mute(on);
    },
    toLoudspeaker(on: boolean) {
      isLoud = on;
      line?.toLoudspeaker(on);
    },
    sendTone: (key: string) => line?.sendTone(key),
    /** The seller is elsewhere. Another order mustn't tell of this call. */
    abandon() {
      clearTimeout(timer);
      if (endedAt === undefined) {
        endedAt = Date.now();
        line?.hangUp();
        ShowMessage.message('Call Disconnected');
      }
      if (isStillOpen(params.orderId, getState())) tellOrder();
      isTold = true;
    },
  };
}
