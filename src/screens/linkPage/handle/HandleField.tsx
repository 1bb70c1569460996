import type { ComponentProps } from 'react';

import { linkPage } from '@/core/helpers';
import { TextField } from '@/widgets/form';

/** The page's host, which the handle is written behind. */
const [host] = linkPage('')
  .replace(/^https?:\/\//, '')
  .split('/');

export const HandleField = (props: ComponentProps<typeof TextField>) => (
  <TextField
    accessibilityLabel="Your handle"
    prefix={`${host}/`}
    placeholder="Eg: frida-paints"
    forMachines
    autoCapitalize="none"
    {...props}
  />
);
