import type { TextStyle } from 'react-native';

/** On phones an input grows with its lines by itself. */
export const growing: TextStyle = {};
