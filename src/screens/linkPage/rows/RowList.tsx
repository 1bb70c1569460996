import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Sortable from 'react-native-sortables';

import type { LinkvaleLink } from '@/core/records';
import { movable, useGridKey } from '@/widgets';

import { sorted } from '../rules';
import type { Page } from '../usePage';

import { DeleteRow } from './DeleteRow';
import { Row } from './Row';
import { RowEditor } from './RowEditor';

interface Props {
  page: Page;
  isDragging: boolean;
  /** The page must not scroll under a row that is being dragged. */
  onDrag: (isDragging: boolean) => void;
}

/** The links and headings of the page, to be sorted, shown or hidden, changed and deleted. */
export function RowList({ page, isDragging, onDrag }: Props) {
  const [edited, setEdited] = useState<LinkvaleLink['id']>();
  const [deleted, setDeleted] = useState<LinkvaleLink>();
  /** As the seller has dropped them, until the page is saved that way. */
  const [order, setOrder] = useState<LinkvaleLink['id'][]>();

  const rows = order ? sorted(page.rows, order) : page.rows;
  const gridKey = useGridKey(rows, isDragging || rows.some(({ id }) => id === edited));

  async function sort(all: LinkvaleLink[]) {
    const next = all.map(({ id }) => id);
    setOrder(next);
    await page.sort(next);
    setOrder((now) => (now === next ? undefined : now));
  }

  return (
    <View style={styles.list}>
      <Sortable.Grid
        key={gridKey}
        columns={1}
        rowGap={12}
        customHandle
        data={rows}
        keyExtractor={({ id }) => String(id)}
        autoScrollEnabled={false}
        onDragStart={() => onDrag(true)}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          onDrag(false);
          if (fromIndex !== toIndex) void sort(data);
        }}
        renderItem={({ item }) => {
          const handle = movable(rows, item, (all) => void sort(all));
          const props = { page, row: item, handle, onDelete: () => setDeleted(item) };
          if (item.id !== edited) return <Row {...props} onEdit={() => setEdited(item.id)} />;
          const end = () => setEdited((now) => (now === item.id ? undefined : now));
          return <RowEditor {...props} onSaved={end} />;
        }}
      />
      <DeleteRow page={page} row={deleted} onClose={() => setDeleted(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 20 } });
