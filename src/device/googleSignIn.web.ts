import { showPanel } from './browserPanel';
import type { GoogleIds } from './googleSignIn';
import { report } from './sandbox';

const tell = (call: string) => report({ kind: 'service', service: 'google', call });
const account = () => localStorage.getItem('google:account') ?? 'muralist@quellary.test';

export const googleSignIn = {
  configure: (_ids: GoogleIds) => {},

  hasServices: async (): Promise<boolean> => true,

  signIn: () =>
    new Promise<{ serverAuthCode: string } | 'cancelled'>((resolve) => {
      tell('signIn');
      const email = account();
      const choose = () => {
        localStorage.setItem('google:signedIn', 'true');
        resolve({ serverAuthCode: `google-${email}` });
      };
      showPanel('Sign in with Google', [
        { label: `Continue as ${email}`, choose },
        { label: 'Cancel', choose: () => resolve('cancelled') },
      ]);
    }),

  isSignedIn: (): boolean => localStorage.getItem('google:signedIn') === 'true',

  async signOut(): Promise<void> {
    tell('signOut');
    localStorage.removeItem('google:signedIn');
  },
};
