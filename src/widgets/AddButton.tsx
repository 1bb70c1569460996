import type { Ref } from 'react';
import type { View } from 'react-native';

import { PlusIcon } from '@/icons';

import { CornerButton } from './CornerButton';

interface Props {
  label: string;
  onPress: () => void;
  ref?: Ref<View>;
}

/** Over the end of what can be added to. */
export const AddButton = (props: Props) => (
  <CornerButton {...props}>
    <PlusIcon />
  </CornerButton>
);
