import { PlusIcon } from '@/icons';

import { FloatingButton } from './FloatingButton';

interface Props {
  label: string;
  onPress: () => void;
}

/** Floats over what can be added to. */
export const AddButton = (props: Props) => (
  <FloatingButton {...props}>
    <PlusIcon />
  </FloatingButton>
);
