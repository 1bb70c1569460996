import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ServerText } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { initials } from '@/domain/clientName';

import { CachedImage } from './CachedImage';

interface Props {
  img?: ServerText;
  firstName?: ServerText;
  lastName?: ServerText;
  /** A place that has a size of its own, or the order's status, which colours the ring. */
  statusCode?: 'chat' | 'order-attachment' | number | string | null;
}

const sizes = {
  chat: { ring: 40, border: 3, text: { fontSize: fonts.paraSizeFive } },
  'order-attachment': { ring: 90, border: 4, text: { fontSize: fonts.headingThree, letterSpacing: 2 } },
  none: { ring: 50, border: 3, text: { fontSize: fonts.paraSizeTwo } },
  status: { ring: 60, border: 3, text: { fontSize: fonts.paraSizeTwo } },
};

function sizeOf(statusCode: Props['statusCode']) {
  if (statusCode === 'chat' || statusCode === 'order-attachment') return sizes[statusCode];
  return statusCode === undefined || statusCode === null ? sizes.none : sizes.status;
}

const lost = { ring: colors.customRed, disc: colors.bgcustomRedOne };
const completed = { ring: colors.green, disc: colors.green };
const open = { ring: colors.secondary, disc: colors.primary };
const coloursByStatus: Record<string, typeof lost | typeof completed> = {
  5: lost,
  6: completed,
  7: completed,
  8: lost,
};

/** A client's picture or initials, in a ring that tells how the order stands. */
export function ChatProfileImg({ img, firstName, lastName, statusCode }: Props) {
  const { ring, border, text } = sizeOf(statusCode);
  const colour = coloursByStatus[String(statusCode)] ?? open;
  const [missing, setMissing] = useState<ServerText>();
  const disc = { width: ring - 10, height: ring - 10, borderRadius: ring / 2 };

  return (
    <View
      style={[
        styles.centred,
        { width: ring, height: ring, borderRadius: ring / 2, borderWidth: border, borderColor: colour.ring },
      ]}
    >
      {img && img !== missing ? (
        <CachedImage url={img} style={disc} onError={() => setMissing(img)} />
      ) : (
        <View style={[styles.centred, disc, { backgroundColor: colour.disc }]}>
          <Text style={[styles.initials, text]}>{initials(firstName, lastName)}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  initials: { fontFamily: fonts.bodyMedium, color: colors.white },
});
