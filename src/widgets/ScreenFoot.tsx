import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { addFoot } from '@/core/notices';

import { IsShown } from './KeptPage';

/** For what is at the foot of a screen and knows its height: notices appear above it. */
export function useScreenFoot(height: number, onKeyboard = false) {
  const isShown = useContext(IsShown);
  useFocusEffect(
    useCallback(() => (isShown ? addFoot({ height, onKeyboard }) : undefined), [isShown, height, onKeyboard]),
  );
}

/**
 * The same for dialogs and sheets, some of which belong to no screen. One that is hidden measures nothing, so that
 * it is in no notice's way.
 */
export const useOverlayFoot = (height: number) =>
  useEffect(() => (height > 0 ? addFoot({ height, onKeyboard: false }) : undefined), [height]);

interface Props extends ViewProps {
  /** It moves up with the keyboard, as a message box does. */
  onKeyboard?: boolean;
  ref?: Ref<View>;
}

/** Around what is at the foot of a screen, such as its main button: notices appear above it. */
export function ScreenFoot({ onKeyboard, ...view }: Props) {
  const [height, setHeight] = useState(0);
  useScreenFoot(height, onKeyboard);
  return <View {...view} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}
