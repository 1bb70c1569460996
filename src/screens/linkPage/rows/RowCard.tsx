import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Sortable from 'react-native-sortables';

import { useSend } from '@/core/hooks';
import type { LinkvaleLink } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { BinIcon, GripIcon } from '@/icons';
import { IconButton, movable } from '@/widgets';
import { Toggle } from '@/widgets/form';

import { isShown } from '../rules';
import { track } from '../track';
import type { Page } from '../usePage';

export interface RowProps {
  page: Page;
  row: LinkvaleLink;
  onDelete: () => void;
  /** For who can't drag it. */
  handle: ReturnType<typeof movable>;
}

interface Props extends RowProps {
  /** Beside the bin: what begins or ends a change of the row. */
  action: ReactNode;
  children: ReactNode;
}

export function RowCard({ page, row, onDelete, handle, action, children }: Props) {
  const [send, busy] = useSend(`visibility of link page row ${row.id}`);

  function turn() {
    const isOn = !isShown(row);
    track.row(`Update ${row.type} visibility`, page.slug, row, isOn);
    void send(() => page.updateRow(row.id, { is_visible: isOn ? 1 : 0 }));
  }

  return (
    <View style={styles.card}>
      <Sortable.Handle>
        <View {...handle} accessibilityLabel={`Move ${row.title}`} style={styles.grip}>
          <GripIcon width={20} height={20} filledColor={colors.IconInactiveColor} />
        </View>
      </Sortable.Handle>
      <View style={styles.middle}>{children}</View>
      <View style={styles.controls}>
        {busy ? (
          <ActivityIndicator size="small" color={colors.primary} style={styles.busy} />
        ) : (
          <Toggle label={`Show ${row.title}`} value={isShown(row)} onChange={turn} />
        )}
        <View style={styles.icons}>
          {action}
          <IconButton label={`Delete ${row.title}`} hitSlop={10} onPress={onDelete}>
            <BinIcon width={20} height={20} filledColor={colors.customRed} />
          </IconButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...layoutStyles.boxShadowCustom, flexDirection: 'row', minHeight: 125 },
  grip: { flex: 1, width: 40, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, justifyContent: 'center', gap: 8, paddingVertical: 10 },
  controls: { width: 85, alignItems: 'center', justifyContent: 'space-evenly' },
  busy: { height: 31 },
  icons: { flexDirection: 'row', gap: 20 },
});
