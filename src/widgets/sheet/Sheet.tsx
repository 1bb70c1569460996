import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ActionSheet, { type ActionSheetRef } from 'react-native-actions-sheet';

import { colors } from '@/core/theme';
import { Overlay, type SelfOpened } from '@/widgets/overlay';

import { SheetFoot } from './SheetFoot';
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

/** The second tap of a double one, meant for what opened the sheet, lands beside the sheet. */
const DOUBLE_TAP = 400;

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
  const openedAt = useRef(0);
  const [waiting] = useState<(() => void)[]>([]);
  const tellGone = () => waiting.splice(0).forEach((resolve) => resolve());

  async function hide() {
    // It may not have been drawn yet.
    if (!sheet.current) return setShown(undefined);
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
      <View role="dialog" aria-modal accessibilityLabel={label} style={StyleSheet.absoluteFill}>
        <ActionSheet
          ref={(ref) => {
            const opened = ref && !sheet.current;
            sheet.current = ref;
            if (!opened) return;
            openedAt.current = Date.now();
            ref.show();
          }}
          isModal={false}
          gestureEnabled={draggable}
          closeOnPressBack={false}
          onRequestClose={() => Date.now() - openedAt.current > DOUBLE_TAP}
          onClose={closed}
          containerStyle={styles.container}
          indicatorStyle={styles.handle}
        >
          {shown && <SheetFoot />}
          {shown && children(shown.payload, () => hideSheet(id))}
        </ActionSheet>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: colors.white, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  handle: { backgroundColor: colors.primaryDisabled },
});
