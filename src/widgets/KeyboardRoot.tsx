/** Lets everything below follow the keyboard. */
export { KeyboardProvider as KeyboardRoot } from 'react-native-keyboard-controller';
