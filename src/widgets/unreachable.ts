/** For a view that is drawn, but can't be touched now. A browser's keyboard would still reach what is only hidden. */
export const unreachable = (is = true) => ({ 'aria-hidden': is, inert: is });
