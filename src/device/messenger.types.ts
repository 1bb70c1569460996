/**
 * Describes the user and the profile given to the support messenger.
 */
export interface MessengerUser {
  email: string;
  userId: string;
}

export interface MessengerProfile {
  name: string;
  customAttributes: Record<string, string | number | boolean>;
}
