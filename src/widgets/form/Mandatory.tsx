import { Text } from 'react-native';

import { profileFormStyles } from '@/core/theme';

/** The red star after the label of what must be answered. It never stands on a line of its own. */
export const Mandatory = ({ large = false }: { large?: boolean }) => (
  <Text style={large ? profileFormStyles.mandatoryMark : profileFormStyles.mandatoryMarkSmall}>
    {'\u00a0*'}
  </Text>
);
