/**
 * What a click on a push message carries, and how a user is described.
 */
export interface PushClick {
  additionalData?: Record<string, unknown>;
}

export interface PushUser {
  email: string;
  tags: Record<string, string>;
}
