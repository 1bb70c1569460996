import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { openSupport } from '@/core/helpers';
import { actions, useList } from '@/core/store';
import { actionSheetStyles } from '@/core/theme';
import { hideSheet, Sheet, SheetClose, showSheet } from '@/widgets/sheet';

import { Mark } from '../marks';

const SHEET = 'order_conversation_actionsheet';

interface Props {
  /** Missing where the order can't be reported. */
  onReport?: () => void;
}

/** What the dots in the header open. */
export function OrderMenu({ onReport }: Props) {
  const isAsked = useList((list) => list.showOrderConversationActionSheet);
  useEffect(() => {
    if (isAsked) showSheet(SHEET);
    else void hideSheet(SHEET);
  }, [isAsked]);

  return (
    <Sheet id={SHEET} onClosed={() => actions.showActionSheet(false)}>
      {(_, close) => {
        function refresh() {
          actions.reloadConversation(true);
          void close();
        }
        const entries = [
          { label: 'Refresh Messages', mark: 'refresh', onPress: refresh },
          {
            label: 'Report this Order',
            mark: 'report',
            onPress: onReport && (() => void close().then(onReport)),
          },
          { label: 'Support', mark: 'support', onPress: openSupport },
        ] as const;
        return (
          <>
            <SheetClose onPress={close} />
            <View style={[actionSheetStyles.actionSheetContainer, styles.entries]}>
              {entries.map(
                ({ label, mark, onPress }) =>
                  onPress && (
                    <Pressable
                      key={label}
                      accessibilityRole="button"
                      onPress={onPress}
                      style={[styles.entry, actionSheetStyles.ActionSheetBottomBorder]}
                    >
                      <Mark of={mark} />
                      <Text style={[actionSheetStyles.leadsActionSheetText, styles.label]}>{label}</Text>
                    </Pressable>
                  ),
              )}
            </View>
          </>
        );
      }}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  entries: { paddingBottom: 30 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  label: { borderBottomWidth: 0 },
});
