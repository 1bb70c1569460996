/*
 * Plays Google's sign-in in a browser. The account on offer and whoever is signed in are kept in
 * localStorage, so both outlast a reload. `signIn` either settles at once for a known user on
 * Android or waits for a choice on the panel.
 */
import { showPanel } from './browserPanel';
import type { GoogleIds } from './googleSignIn';
import { platform } from './platform';
import { report } from './sandbox';

const tell = (call: string) => report({ kind: 'service', service: 'google', call });
const account = () => localStorage.getItem('google:account') ?? 'muralist@quellary.test';
/** Whoever has signed in, until somebody signs them out. */
const known = () => localStorage.getItem('google:signedIn');
/**
 * Made from the address alone, so an account gets the same code each time.
 */
const codeOf = (email: string) => ({ serverAuthCode: `google-${email}` });

export const googleSignIn = {
  configure: (_ids: GoogleIds) => {},

  hasServices: async (): Promise<boolean> => true,

  signIn: () =>
    new Promise<{ serverAuthCode: string } | 'cancelled'>((resolve) => {
      tell('signIn');
      const last = known();
      // Android offers no choice then.
      if (last && platform === 'android') return resolve(codeOf(last));
      // Read once, so that the account on the button is also the one stored and resolved.
      const email = account();
      const choose = () => {
        localStorage.setItem('google:signedIn', email);
        resolve(codeOf(email));
      };
      showPanel('Sign in with Google', [
        { label: `Continue as ${email}`, choose },
        { label: 'Cancel', choose: () => resolve('cancelled') },
      ]);
    }),

  isSignedIn: (): boolean => Boolean(known()),

  async signOut(): Promise<void> {
    tell('signOut');
    localStorage.removeItem('google:signedIn');
  },
};
