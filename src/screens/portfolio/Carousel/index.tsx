import type { Id } from '@/core/api';

import { Stack } from './Stack';
import { Strip } from './Strip';

export { useTop } from './useTop';

export interface Picture {
  id: Id;
  /** As it is drawn. */
  picture: string | undefined;
  title: string | null | undefined;
}

interface Props {
  pictures: Picture[];
  /** The place of the picture on top. */
  top: number;
  onTop: (index: number) => void;
  /** Without it nothing can be added. */
  onAdd?: () => void;
}

/** A stack of large pictures above a strip of small ones, which both lead from one to the next. */
export const Carousel = (props: Props) => (
  <>
    <Stack {...props} />
    <Strip {...props} />
  </>
);
