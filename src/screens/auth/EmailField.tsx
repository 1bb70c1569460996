import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import { TextField } from '@/widgets/form';

/** A browser's own input for addresses would drop blanks that the seller typed. */
const keyboardType = Platform.OS === 'web' ? 'default' : 'email-address';

export function EmailField(props: ComponentProps<typeof TextField>) {
  return (
    <TextField
      placeholder="you@example.com"
      keyboardType={keyboardType}
      forMachines
      autoCapitalize="none"
      autoComplete="email"
      {...props}
    />
  );
}
