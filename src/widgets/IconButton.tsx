import { Pressable, type PressableProps } from 'react-native';

interface Props extends Omit<PressableProps, 'accessibilityLabel' | 'accessibilityRole'> {
  /** What it does, for people who can't see the drawing. */
  label: string;
}

/** A button that shows nothing but a drawing. */
export const IconButton = ({ label, ...button }: Props) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} {...button} />
);
