import type { ComponentType } from 'react';

// It isn't there yet: until then the buttons that open it stay away.
export const MakeCallModal: ComponentType | undefined = undefined;
