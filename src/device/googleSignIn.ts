import { GoogleSignin } from '@react-native-google-signin/google-signin';

export interface GoogleIds {
  scope: string;
  webClientId: string;
  androidClientId: string;
  iosClientId: string;
}

export const googleSignIn = {
  /** Android finds its client id by the app's package name and signature, so only the other two are passed. */
  configure: ({ scope, webClientId, iosClientId }: GoogleIds) =>
    GoogleSignin.configure({
      scopes: [scope],
      webClientId,
      iosClientId,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
      hostedDomain: '',
      accountName: '',
    }),

  /** Offers to update the Play services when they are too old. Always true on iOS. */
  hasServices: (): Promise<boolean> =>
    GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true }).catch(() => false),

  /** Rejects with the client's error when it fails. */
  async signIn(): Promise<{ serverAuthCode: string } | 'cancelled'> {
    const answer = await GoogleSignin.signIn();
    if (answer.type === 'cancelled') return 'cancelled';
    if (!answer.data.serverAuthCode) throw new Error('Google gave no authorisation code');
    return { serverAuthCode: answer.data.serverAuthCode };
  },

  isSignedIn: (): boolean => GoogleSignin.hasPreviousSignIn(),

  signOut: (): Promise<void> =>
    GoogleSignin.signOut().then(
      () => {},
      () => {},
    ),
};
