import { config } from '@/core/config';
import { googleSignIn } from '@/device/googleSignIn';

/** The client must be told whose app this is before it can sign anyone in or out. */
export const configureGoogle = () =>
  googleSignIn.configure({
    scope: config.google_signin_scope,
    webClientId: config.google_web_client_id,
    androidClientId: config.google_android_client_id,
    iosClientId: config.google_ios_client_id,
  });

/** The next sign-in with Google offers the choice of account again. */
export async function forgetGoogleAccount() {
  if (!googleSignIn.isSignedIn()) return;
  configureGoogle();
  await googleSignIn.signOut();
}
