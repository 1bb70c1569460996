/*
 * Draws a corner button with a funnel on it and hands presses to the caller.
 */
import { CornerButton } from '@/widgets';

import { Mark } from './marks';

export const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <CornerButton label="Filters" onPress={onPress}>
    <Mark kind="funnel" size={26} />
  </CornerButton>
);
