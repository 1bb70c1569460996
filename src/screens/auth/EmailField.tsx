import type { ComponentProps } from 'react';

import { TextField } from '@/widgets';

export function EmailField(props: ComponentProps<typeof TextField>) {
  return (
    <TextField
      placeholder="you@example.com"
      keyboardType="email-address"
      inputMode="email"
      autoCapitalize="none"
      autoComplete="email"
      {...props}
    />
  );
}
