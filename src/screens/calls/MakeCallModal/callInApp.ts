import type { Id } from '@/core/api';
import { open } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { actions, getState } from '@/core/store';
import { Permission, type PermissionKind } from '@/device/permissions';
import { apiLevel, platform } from '@/device/platform';
import { countryNamed, dialable } from '@/domain/phone';

import { isStillOpen } from '../rules';

interface Client {
  orderId: Id;
  userId: Id | undefined;
  name: string;
}

/** The voice service takes texts only, also for an id that nobody knows. */
const idText = (id: Id | undefined) => {
  const number = parseInt(String(id), 10);
  return Number.isNaN(number) ? 'null' : String(number);
};

const numberFor = (written: string, { country, country_abbra_name }: Partial<SellerDetails>) => {
  const code = countryNamed(country ?? '') ?? country_abbra_name;
  return code ? dialable(written, code) : undefined;
};

async function mayTalk(asked: () => void) {
  const isAndroid = platform === 'android';
  const kinds: PermissionKind[] = isAndroid ? ['microphone', 'bluetoothConnect'] : ['microphone'];
  await Permission.requestMultiple(kinds);
  asked();
  const needed = isAndroid && apiLevel === 32 ? kinds : kinds.slice(0, 1);
  const answers = await Promise.all(needed.map((kind) => Permission.checkPermission(kind)));
  return answers.every(Boolean);
}

/** Opens the call screen, once the phone lets the client hear the seller. `asked` runs when the phone has asked. */
export async function callInApp({ orderId, userId, name }: Client, asked: () => void) {
  const isAllowed = await mayTalk(asked);
  if (!isStillOpen(orderId, getState())) return;
  const { callingNumber, sellerDetails } = getState();
  const [seller] = sellerDetails;
  if (!callingNumber) return ShowMessage.message('Phone Number Not Present');
  const numberToCall = numberFor(callingNumber ?? '', seller ?? {});
  if (!numberToCall) return ShowMessage.message(COMMON_FAILURE);
  if (!isAllowed) {
    ShowMessage.message('Grant Microphone Permission to call');
    return actions.showPermissionSettingsModal(true);
  }
  open('MobileCalling', {
    numberToCall,
    orderId: idText(orderId),
    userId: idText(userId),
    sellerId: idText(seller?.seller_id),
    buyerName: name,
  });
}
