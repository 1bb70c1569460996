import { useEffect } from 'react';

import { leaveSignIn } from './finishSignIn';
import { setUserId } from './pushId';

/** For every screen that signs somebody in. */
export function useSignIn() {
  useEffect(() => setUserId(), []);
  useEffect(() => leaveSignIn, []);
}
