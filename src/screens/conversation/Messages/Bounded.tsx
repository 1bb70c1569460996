import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

interface Props {
  /** Of the screen's height. */
  most: number;
  children: ReactNode;
}

/** Leaves room for the messages however large the seller's texts are: what is higher can be scrolled. */
export function Bounded({ most, children }: Props) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, maxHeight: height * most }}
    >
      {children}
    </ScrollView>
  );
}
