import type { TextStyle } from 'react-native';

/** Makes an input as high as its lines. Its box shows where one types, so the browser's frame isn't needed. */
export const growing = { fieldSizing: 'content', outlineStyle: 'none' } as unknown as TextStyle;
