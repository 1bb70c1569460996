import { useKeyboardState } from 'react-native-keyboard-controller';

export const useKeyboardShown = () => useKeyboardState((keyboard) => keyboard.isVisible);
