import { showPanel } from './browserPanel';
import { platform } from './platform';
import { report } from './sandbox';

const account = () => localStorage.getItem('apple:account') ?? 'muralist@quellary.test';

export const appleSignIn = {
  isAvailable: platform === 'ios',

  signIn: () =>
    new Promise<{ identityToken: string | null } | 'cancelled'>((resolve) => {
      report({ kind: 'service', service: 'apple', call: 'signIn' });
      const email = account();
      showPanel('Sign in with Apple', [
        { label: `Continue as ${email}`, choose: () => resolve({ identityToken: `apple-${email}` }) },
        { label: 'Cancel', choose: () => resolve('cancelled') },
      ]);
    }),
};
