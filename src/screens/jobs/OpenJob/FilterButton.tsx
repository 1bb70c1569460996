import { FloatingButton } from '@/widgets';

import { Mark } from './marks';

/** Floats over the list. */
export const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <FloatingButton label="Filters" onPress={onPress}>
    <Mark kind="funnel" size={26} />
  </FloatingButton>
);
