import { Share } from 'react-native';

/** Opens the system's share sheet. Whether the seller shared or turned back is not told. */
export const shareText = (message: string): Promise<void> =>
  Share.share({ message }).then(
    () => {},
    () => {},
  );
