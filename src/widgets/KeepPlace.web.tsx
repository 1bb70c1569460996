import { useIsFocused } from '@react-navigation/native';
import { Activity, type PropsWithChildren } from 'react';

/**
 * Browsers give nothing on a hidden screen a size. A list that measured itself there would forget how far it
 * was scrolled, so it sleeps until its screen is back.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>;
}
