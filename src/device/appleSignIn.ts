import * as AppleAuthentication from 'expo-apple-authentication';
import { Platform } from 'react-native';

const { EMAIL, FULL_NAME } = AppleAuthentication.AppleAuthenticationScope;

export const appleSignIn = {
  isAvailable: Platform.OS === 'ios',

  /** Rejects when Apple's sign-in fails for any reason but the seller's cancelling. */
  async signIn(): Promise<{ identityToken: string | null } | 'cancelled'> {
    try {
      const { identityToken } = await AppleAuthentication.signInAsync({
        requestedScopes: [EMAIL, FULL_NAME],
      });
      return { identityToken };
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return 'cancelled';
      throw error;
    }
  },
};
