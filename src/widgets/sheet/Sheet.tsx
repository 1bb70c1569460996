import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import type { ActionSheetRef } from 'react-native-actions-sheet';

import { Overlay, type SelfOpened } from '@/widgets/overlay';

import { Drawer } from './Drawer';
import { hideSheet, register } from './sheets';

interface Props<Payload> {
  /** Opened from anywhere with `showSheet(id, payload)`. */
  id: string;
  /** What it is for, for people who can't see it. */
  label: string;
  children: (payload: Payload, close: () => Promise<void>) => ReactNode;
  /** After the sheet has gone, however it was closed. */
  onClosed?: () => void;
  /** False for what is scrolled through: a drag then never closes it. */
  draggable?: boolean;
  /** For a sheet that opens by itself: it waits its turn, as dialogs do. */
  queue?: SelfOpened;
}

/** A bottom sheet that can be dragged away. */
export function Sheet<Payload = undefined>({
  id,
  label,
  children,
  onClosed,
  draggable = true,
  queue,
}: Props<Payload>) {
  const owner = useContext(NavigationRouteContext)?.key;
  const [shown, setShown] = useState<{ payload: Payload }>();
  const sheet = useRef<ActionSheetRef>(null);
  const [waiting] = useState<(() => void)[]>([]);
  const tellGone = () => waiting.splice(0).forEach((resolve) => resolve());

  async function hide() {
    // It may not have been drawn yet, or have gone: hidden once more, it would take the next opening along.
    if (!shown || !sheet.current) return setShown(undefined);
    const gone = new Promise<void>((resolve) => waiting.push(resolve));
    sheet.current.hide();
    await gone;
  }

  const closed = () => {
    setShown(undefined);
    tellGone();
    onClosed?.();
  };

  const leave = useEffectEvent(tellGone);
  useEffect(() => () => leave(), []);

  const hideNow = useEffectEvent(hide);
  useEffect(
    () =>
      register({
        id,
        owner,
        show: (payload) => setShown({ payload: payload as Payload }),
        hide: () => hideNow(),
      }),
    [id, owner],
  );

  return (
    <Overlay visible={shown !== undefined} onClose={hide} queue={queue}>
      {shown && (
        <Drawer sheet={sheet} label={label} draggable={draggable} onClose={closed}>
          {children(shown.payload, () => hideSheet(id))}
        </Drawer>
      )}
    </Overlay>
  );
}
