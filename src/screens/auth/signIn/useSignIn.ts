import { useEffect } from 'react';

import { leaveSignIn } from './finishSignIn';

/** For every screen that signs somebody in. */
export const useSignIn = () => useEffect(() => leaveSignIn, []);
