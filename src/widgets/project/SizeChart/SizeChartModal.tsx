import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';

import { ModalCard } from '../../ModalCard';
import { Pressable } from '../../Pressable';

import { columns, paperSizes } from './paperSizes';
import { QlyTable } from './QlyTable';

/** A link to what the named paper sizes measure. */
export function SizeChartModal() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)}>
        <Text style={styles.link}>Size Chart</Text>
      </Pressable>
      <ModalCard visible={open} accessibilityLabel="Size Chart" onClose={() => setOpen(false)}>
        <View style={layoutStyles.mt20}>
          <QlyTable columns={columns} dataSource={paperSizes} />
        </View>
      </ModalCard>
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeTwo,
    lineHeight: fonts.lineHeightParaSizeTwo,
    color: colors.secondaryBlack,
    textDecorationLine: 'underline',
  },
});
