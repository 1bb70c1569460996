import { Text } from 'react-native';

import { profileFormStyles } from '@/core/theme';

/** The red star after the label of what must be answered. */
export const Mandatory = ({ large = false }: { large?: boolean }) => (
  <Text style={large ? profileFormStyles.mandatoryMark : profileFormStyles.mandatoryMarkSmall}> *</Text>
);
