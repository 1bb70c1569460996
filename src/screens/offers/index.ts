import type { ComponentType } from 'react';

/** The order's second tab. Not there yet: until then an order has only its chat, and nothing asks for an offer. */
export const Invoice: ComponentType | undefined = undefined;
