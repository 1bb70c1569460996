import { StyleSheet, Text, View, type DimensionValue } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

export interface Column {
  title: string;
  dataIndex: string;
  key: string;
}

/** Its fields in the order of the columns. */
export type Row = { key: string } & Record<string, string>;

export function QlyTable({ columns, dataSource }: { columns: Column[]; dataSource: Row[] }) {
  const share: DimensionValue = `${100 / columns.length}%`;
  const cell = [styles.cell, { flexBasis: share, maxWidth: share }];
  return (
    <View style={styles.table}>
      {columns.map(({ key, title }) => (
        <View key={key} style={[cell, styles.head]}>
          <Text style={[styles.text, layoutStyles.semiBoldTxt]}>{title}</Text>
        </View>
      ))}
      {dataSource.map(({ key, ...fields }) =>
        Object.entries(fields).map(([field, value]) => (
          <View key={`${key} ${field}`} style={cell}>
            <Text style={styles.text}>{value}</Text>
          </View>
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { padding: 5 },
  head: { backgroundColor: colors.stormColor },
  text: { ...layoutStyles.regularTxtExtraSmall, color: colors.secondaryBlack },
});
