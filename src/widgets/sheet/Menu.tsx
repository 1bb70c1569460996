import { useEffect, useRef, type ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ScrollView } from 'react-native-actions-sheet';

import { actionSheetStyles, colors, fonts, growth } from '@/core/theme';
import { CheckOutileRoundIcon, type IconProps } from '@/icons';

import { CloseButton } from '../CloseButton';
import { Pressable } from '../Pressable';

import { Sheet } from './Sheet';
import { hideSheet, showSheet } from './sheets';

interface Entry {
  label: string;
  Icon?: ComponentType<IconProps>;
  /** Marks what is shown now, where the menu chooses what is shown. */
  current?: boolean;
  /** Runs once the sheet has gone, so that a dialog or a picker can take its place. Without it nothing happens. */
  onPress?: () => void;
  /** Then it runs over the open sheet, and hides it when it comes to something. */
  staysOpen?: boolean;
}

interface Props<Payload> {
  /** Opened from anywhere with `showSheet(id, payload)`. */
  id: string;
  /** What there is to choose, for people who can't see it. */
  label?: string;
  /** From top to bottom; what doesn't apply is false or missing. */
  entries: (payload: Payload) => (Entry | false | undefined)[];
  /** For a menu that a flag of the store opens; `onClosed` takes the flag back. */
  open?: boolean;
  onClosed?: () => void;
}

/** A bottom sheet with things to choose from. */
export function Menu<Payload = undefined>({ id, label = 'Menu', entries, open, onClosed }: Props<Payload>) {
  useEffect(() => {
    if (open) showSheet(id);
    else if (open === false) void hideSheet(id);
  }, [id, open]);

  return (
    <Sheet<Payload> id={id} label={label} onClosed={onClosed}>
      {(payload, close) => <Entries entries={entries(payload).filter((entry) => !!entry)} close={close} />}
    </Sheet>
  );
}

function Entries({ entries, close }: { entries: Entry[]; close: () => Promise<void> }) {
  // The sheet takes a moment to leave: a second touch isn't another choice.
  const chosen = useRef(false);

  async function choose({ onPress, staysOpen }: Entry) {
    if (chosen.current || !onPress) return;
    if (staysOpen) return onPress();
    chosen.current = true;
    await close();
    onPress();
  }

  return (
    <>
      <ScrollView contentContainerStyle={[actionSheetStyles.actionSheetContainer, styles.entries]}>
        {entries.map((entry, place) => {
          const { label, Icon, current = false } = entry;
          return (
            <Pressable
              key={label}
              accessibilityRole="button"
              current={entry.current}
              onPress={() => void choose(entry)}
              style={[
                styles.entry,
                !Icon && styles.centred,
                place < entries.length - 1 && actionSheetStyles.ActionSheetBottomBorder,
              ]}
            >
              {Icon && <Icon width={22} height={22} filledColor={colors.black} />}
              {current && (
                <View style={styles.mark}>
                  <CheckOutileRoundIcon width={22} height={22} />
                </View>
              )}
              <Text
                maxFontSizeMultiplier={growth.large}
                style={[
                  actionSheetStyles.leadsActionSheetText,
                  styles.label,
                  Icon && styles.besideIcon,
                  current && styles.current,
                ]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <CloseButton onPress={() => void close()} style={actionSheetStyles.ActionsheetCloseBtn} />
    </>
  );
}

const styles = StyleSheet.create({
  entries: { paddingBottom: 20 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  centred: { justifyContent: 'center' },
  label: { flexShrink: 1 },
  besideIcon: { textAlign: 'left' },
  mark: { position: 'absolute', left: 0 },
  current: { fontFamily: fonts.bodyBold },
});
