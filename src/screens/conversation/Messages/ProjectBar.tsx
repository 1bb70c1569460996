import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayText } from '@/core/dates';
import { useSeller } from '@/core/store';
import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { useOpenOrder } from '@/screens/openOrder';
import { FlagMark, FlagModal, IconButton, Pressable, trackFlag } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { openProjectDetails, OrderCommission, RenderNumberOfArtist } from '../project';

import { projectTitle } from './rules';

interface Props {
  /** How much of the messages it covers. */
  onHeight: (height: number) => void;
}

/** Floats over the messages and says what they are about. */
export function ProjectBar({ onHeight }: Props) {
  const { order, orderId, userFirst, userLast, isOutsideMembership } = useOpenOrder();
  const seller = useSeller();
  const [flagModalVisible, showFlag] = useState(false);
  const mark = useMark('projectDetails');
  if (!order) return null;
  const deliveryDate = dayText(order.art_specific_date);

  function flagModalOn() {
    showFlag(true);
    trackFlag({ ...order!, order_id: orderId }, seller?.email);
  }

  return (
    <LinearGradient
      pointerEvents="box-none"
      colors={[colors.white, colors.white, `${colors.white}00`]}
      locations={[0, 0.85, 1]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={styles.band}
    >
      <View style={[layoutStyles.boxShadowCustom, styles.bar]}>
        <View style={styles.project}>
          <Text numberOfLines={1} maxFontSizeMultiplier={growth.inPlace} style={styles.title}>
            {projectTitle(order, seller, isOutsideMembership)}
          </Text>
          {deliveryDate && (
            <Text maxFontSizeMultiplier={growth.inPlace} style={styles.small}>
              Delivery Date: {deliveryDate}
            </Text>
          )}
          <OrderCommission order={order} />
        </View>
        {Boolean(order.is_flagged) && (
          <IconButton label="Flagged conversation" hitSlop={10} onPress={flagModalOn} style={styles.flag}>
            <FlagMark open_flag={order.open_flag} flag_type={order.flag_type} />
          </IconButton>
        )}
        <View style={styles.details}>
          <Pressable
            ref={mark}
            accessibilityRole="button"
            hitSlop={8}
            onPress={() => openProjectDetails(order)}
          >
            <Text maxFontSizeMultiplier={growth.inPlace} style={styles.link}>
              Project Details
            </Text>
          </Pressable>
          <RenderNumberOfArtist
            order={order}
            source="detailsTop"
            isOutsideMembership={isOutsideMembership}
            style={styles.small}
          />
        </View>
        <FlagModal
          visible={flagModalVisible}
          flagModalOff={() => showFlag(false)}
          flagType={order.flag_type}
          sellerFirst={seller?.first_name}
          orderId={orderId}
          firstName={userFirst}
          lastName={userLast}
          data={order}
        />
      </View>
    </LinearGradient>
  );
}

const small = {
  fontFamily: fonts.bodyRegular,
  fontSize: fonts.paraSizeFive,
  lineHeight: fonts.lineHeightParaSizeSix,
} as const;

const styles = StyleSheet.create({
  // Messages fade as they pass beneath it.
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: 10,
    paddingHorizontal: '5%',
    paddingBottom: 10,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 10,
  },
  project: { flex: 1, gap: 2 },
  title: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.secondaryBlack,
    textTransform: 'capitalize',
  },
  small: { ...small, color: colors.fontColorOne },
  flag: { flexDirection: 'row', alignItems: 'center' },
  details: { alignItems: 'flex-end', gap: 4 },
  link: {
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.secondaryBlack,
    textDecorationLine: 'underline',
  },
});
