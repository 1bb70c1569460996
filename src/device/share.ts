import { Share } from 'react-native';

/**
 * Opens the system's share sheet. Gives what the seller shared with, which many phones leave empty, and nothing
 * when they turned back.
 */
export const shareText = (message: string): Promise<string | undefined> =>
  Share.share({ message }).then(
    ({ action, activityType }) => (action === Share.sharedAction ? (activityType ?? '') : undefined),
    () => undefined,
  );
