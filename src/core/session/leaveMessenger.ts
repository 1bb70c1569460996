import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

/** The support messenger forgets whom it serves, and is told of the next seller even if this fails. */
export async function leaveMessenger() {
  await storage.set('isIntercomLoggedIn', 'false');
  await messenger.logOut();
}
