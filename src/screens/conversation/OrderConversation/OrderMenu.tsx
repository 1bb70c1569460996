import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { openSupport } from '@/core/helpers';
import { actions, useStore } from '@/core/store';
import { actionSheetStyles } from '@/core/theme';
import { RefreshIcon, SpeechBubbleIcon, WarningIcon } from '@/icons';
import { hideSheet, Sheet, SheetClose, showSheet } from '@/widgets/sheet';

const SHEET = 'order_conversation_actionsheet';

interface Props {
  /** Missing where the order can't be reported. */
  onReport?: () => void;
}

/** What the dots in the header open. */
export function OrderMenu({ onReport }: Props) {
  const isAsked = useStore((state) => state.showOrderConversationActionSheet);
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
          { label: 'Refresh Messages', Icon: RefreshIcon, onPress: refresh },
          {
            label: 'Report this Order',
            Icon: WarningIcon,
            onPress: onReport && (() => void close().then(onReport)),
          },
          { label: 'Support', Icon: SpeechBubbleIcon, onPress: openSupport },
        ] as const;
        return (
          <>
            <SheetClose onPress={close} />
            <View style={[actionSheetStyles.actionSheetContainer, styles.entries]}>
              {entries.map(
                ({ label, Icon, onPress }) =>
                  onPress && (
                    <Pressable
                      key={label}
                      accessibilityRole="button"
                      onPress={onPress}
                      style={[styles.entry, actionSheetStyles.ActionSheetBottomBorder]}
                    >
                      <Icon width={22} height={22} />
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
