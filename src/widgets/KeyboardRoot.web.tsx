import { Fragment } from 'react';

/** A browser makes room for its keyboard by itself. */
export const KeyboardRoot = Fragment;
