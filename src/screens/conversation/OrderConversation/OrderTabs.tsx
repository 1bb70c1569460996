/*
 * Shows an order's chat and its panel as two pages under a tab bar, one of them in view. The
 * chosen tab lives in the store, so a press here and code elsewhere move it alike; a press goes
 * through `jumpTo`, which also ends what was being edited. Without a panel there is no bar, and
 * the chat is shown whatever the store asks for.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useStore } from '@/core/store';
import { colors, fonts } from '@/core/theme';
import { jumpTo, type Tab } from '@/screens/openOrder';
import { KeptPage, Pressable } from '@/widgets';

interface Props {
  titles: Record<Tab, string>;
  chat: ReactNode;
  /** Missing for orders that are only read. */
  panel: ReactNode;
}

export function OrderTabs({ titles, chat, panel }: Props) {
  const asked = useStore((state) => state.activeOrderConvTab);
  // The stored tab is left as it is. If it says 'invoice' while the panel is null, the panel's
  // page comes up by itself as soon as there is a panel.
  const active = panel ? asked : 'chat';
  // The panel is built when it is first looked at, and kept from then on.
  const [isPanelBuilt, buildPanel] = useState(false);
  // Setting state while rendering makes React render again at once. The second condition ends that
  // after one round; without it the loop would not stop. A null panel never counts as built, since
  // `active` is then 'chat'.
  if (active === 'invoice' && !isPanelBuilt) buildPanel(true);

  return (
    <View style={styles.page}>
      {panel ? (
        <View role="tablist" style={styles.bar}>
          {(['chat', 'invoice'] as const).map((tab) => (
            <Pressable
              key={tab}
              role="tab"
              aria-selected={tab === active}
              onPress={() => jumpTo(tab)}
              style={[styles.tab, tab === active && styles.active]}
            >
              <Text style={styles.title}>{titles[tab]}</Text>
            </Pressable>
          ))}
        </View>
      ) : null}
      <KeptPage shown={active === 'chat'}>{chat}</KeptPage>
      {isPanelBuilt && panel ? <KeptPage shown={active === 'invoice'}>{panel}</KeptPage> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.borderDivisionColor },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: colors.primary },
  title: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFour,
    color: colors.secondaryBlack,
    textTransform: 'uppercase',
  },
});
