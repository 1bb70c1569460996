import { useRef, useState, type ReactNode } from 'react';
import { type Insets, type StyleProp, View, type ViewStyle } from 'react-native';

import { Pressable } from '../Pressable';

import { Bubble, type Anchor } from './Bubble';

interface Props {
  text: string;
  /** For a mark whose drawing says nothing to people who can't see it. */
  accessibilityLabel?: string;
  placement?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
  /** For marks that stand close together: how far this one reaches. */
  hitSlop?: number | Insets;
  /** The mark that explains itself when pressed. */
  children: ReactNode;
}

export function Tooltip({
  text,
  accessibilityLabel = text,
  placement = 'top',
  style,
  hitSlop,
  children,
}: Props) {
  const mark = useRef<View>(null);
  const [anchor, setAnchor] = useState<Anchor>();

  const show = () =>
    mark.current?.measureInWindow((x, y, width, height) => setAnchor({ x: x + width / 2, y, height }));

  return (
    <Pressable
      ref={mark}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={hitSlop}
      onPress={show}
      style={style}
    >
      {children}
      {anchor && (
        <Bubble text={text} anchor={anchor} placement={placement} onClose={() => setAnchor(undefined)} />
      )}
    </Pressable>
  );
}
