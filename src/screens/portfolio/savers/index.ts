import type { ComponentType } from 'react';

import type { ServerText } from '@/core/records';

export { SavesChip } from './SavesChip';

interface Props {
  id: number;
  seller_id: number;
  title: ServerText | undefined;
  image_link: ServerText | undefined;
  /** The page from which it was opened, for the reports. */
  path: string;
  onClose: () => void;
}

// Not there yet: until then the number of savers can't be pressed. It exists only while it is open.
export const SavedArtsFollowersModal: ComponentType<Props> | undefined = undefined;
