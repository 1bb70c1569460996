import type { ComponentType } from 'react';

// Neither is there yet: until then the buttons that open them stay away.
export const MakeCallModal: ComponentType | undefined = undefined;
export const CalendarInviteModal: ComponentType | undefined = undefined;
