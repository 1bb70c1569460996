import { Share } from 'react-native';

/**
 * Opens the system's share sheet. Gives what the seller shared with, which many phones leave empty, null when
 * they turned back, and nothing when it failed.
 */
export const shareText = (message: string): Promise<string | null | undefined> =>
  Share.share({ message }).then(
    ({ action, activityType }) => (action === Share.sharedAction ? (activityType ?? '') : null),
    () => undefined,
  );
