/**
 * Lists the scope and client ids for signing in with Google.
 */
export interface GoogleIds {
  scope: string;
  webClientId: string;
  androidClientId: string;
  iosClientId: string;
}
