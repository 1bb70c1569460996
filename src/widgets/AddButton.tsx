import type { Ref } from 'react';
import type { View } from 'react-native';

import { PlusIcon } from '@/icons';

import { FloatingButton } from './FloatingButton';

interface Props {
  label: string;
  onPress: () => void;
  ref?: Ref<View>;
}

/** Floats over what can be added to. */
export const AddButton = (props: Props) => (
  <FloatingButton {...props}>
    <PlusIcon />
  </FloatingButton>
);
