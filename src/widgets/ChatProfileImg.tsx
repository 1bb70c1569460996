import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ServerText } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { initials } from '@/domain/clientName';
import { StatusId } from '@/domain/orderStatus';

import { CachedImage } from './CachedImage';

interface Props {
  img?: ServerText;
  firstName?: ServerText;
  lastName?: ServerText;
  /** A place that has a size of its own, or the order's status, which colours the ring. */
  statusCode?: 'chat' | 'order-attachment' | number | string | null;
}

const ring = (diameter: number, borderWidth: number) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    borderWidth,
  }) as const;

const disc = (diameter: number, fontSize: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
  fontSize,
  lineHeight: diameter,
});

const sizes = {
  chat: StyleSheet.create({ ring: ring(40, 3), disc: disc(30, fonts.paraSizeFive) }),
  'order-attachment': StyleSheet.create({
    ring: ring(90, 4),
    disc: { ...disc(80, fonts.headingThree), letterSpacing: 2 },
  }),
  none: StyleSheet.create({ ring: ring(50, 3), disc: disc(40, fonts.paraSizeTwo) }),
  status: StyleSheet.create({ ring: ring(60, 3), disc: disc(50, fonts.paraSizeTwo) }),
};

function sizeOf(statusCode: Props['statusCode']) {
  if (statusCode === 'chat' || statusCode === 'order-attachment') return sizes[statusCode];
  return statusCode === undefined || statusCode === null ? sizes.none : sizes.status;
}

const colouring = (ringColour: string, discColour: string) =>
  StyleSheet.create({ ring: { borderColor: ringColour }, disc: { backgroundColor: discColour } });

const open = colouring(colors.secondary, colors.primary);
const completed = colouring(colors.green, colors.green);
const lost = colouring(colors.customRed, colors.bgcustomRedOne);
const colouringByStatus: Record<string, typeof open> = {
  [StatusId.inactive]: lost,
  [StatusId.completedByAdmin]: completed,
  [StatusId.completed]: completed,
  [StatusId.lost]: lost,
};

/** A client's picture or initials, in a ring that tells how the order stands. Lists draw many: keep it light. */
export function ChatProfileImg({ img, firstName, lastName, statusCode }: Props) {
  const [missing, setMissing] = useState<ServerText>();
  const size = sizeOf(statusCode);
  const colour = colouringByStatus[statusCode ?? ''] ?? open;

  return (
    <View style={[size.ring, colour.ring]}>
      {img && img !== missing ? (
        <CachedImage url={img} style={[size.disc, styles.picture]} onError={() => setMissing(img)} />
      ) : (
        <Text allowFontScaling={false} style={[styles.initials, size.disc, colour.disc]}>
          {initials(firstName, lastName)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Until it is there.
  picture: { backgroundColor: colors.bgPrimary },
  initials: { fontFamily: fonts.bodyMedium, color: colors.white, textAlign: 'center' },
});
