import { StyleSheet, Text, View } from 'react-native';

import { openMap } from '@/core/helpers';
import type { OrderEvent } from '@/core/records';
import { colors, fonts, layoutStyles, modalStyles } from '@/core/theme';
import { ExternalLinkIcon, RightIcon } from '@/icons';
import { CentredText, Pressable } from '@/widgets';
import { LinkedText } from '@/widgets/LinkedText';

import { CalendarButtons } from './CalendarButtons';
import type { Order } from './handOver';
import { agreedTime, minutesOf } from './times';

interface Props {
  order: Order;
  meeting: OrderEvent;
  onBack: () => void;
}

export function MeetingDetails({ order, meeting, onBack }: Props) {
  const { title, description, location, meeting_link } = meeting;
  const start = agreedTime(meeting.start_date);
  return (
    <View>
      <Pressable accessibilityRole="button" onPress={onBack} style={styles.back}>
        <View style={styles.chevron}>
          <RightIcon width={8} height={13} />
        </View>
        <Text style={modalStyles.modalLabelTxt}>Back</Text>
      </Pressable>
      <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
        {title}
      </CentredText>
      {!!description && <CentredText style={modalStyles.ModalInfoTxt}>{description}</CentredText>}
      <View style={styles.when}>
        <View style={styles.block}>
          <Text style={styles.small}>{start?.format('DD')}</Text>
          <Text style={styles.large}>{start?.format('MMM')}</Text>
          <Text style={styles.small}>{start?.format('YYYY')}</Text>
        </View>
        <View style={styles.block}>
          <Text style={styles.large}>{start?.format('hh:mm')}</Text>
          <Text style={styles.small}>{start?.format('A')}</Text>
        </View>
      </View>
      <CentredText style={modalStyles.ModalInfoTxt}>{`Duration : ${minutesOf(meeting)} Minutes`}</CentredText>
      {!!location && (
        <>
          <CentredText style={styles.heading}>Location</CentredText>
          <Pressable
            accessibilityRole="link"
            onPress={() => void openMap(location ?? '')}
            style={styles.place}
          >
            <CentredText style={[modalStyles.ModalInfoTxt, styles.placeText]}>{location}</CentredText>
            <ExternalLinkIcon width={12} height={12} filledColor={colors.black} />
          </Pressable>
        </>
      )}
      {!!meeting_link && (
        <>
          <CentredText style={styles.heading}>Join Meeting</CentredText>
          <LinkedText
            text={meeting_link ?? ''}
            style={modalStyles.ModalInfoTxt}
            linkStyle={layoutStyles.textDecorationUnderline}
          />
        </>
      )}
      <View style={layoutStyles.mt15}>
        <CalendarButtons order={order} meeting={meeting} />
      </View>
    </View>
  );
}

const centred = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  chevron: { transform: [{ rotate: '180deg' }] },
  when: { flexDirection: 'row', justifyContent: 'center', gap: 15, marginVertical: 20 },
  block: {
    width: 110,
    minHeight: 110,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: colors.bgQuinary,
  },
  large: { fontFamily: fonts.headingBold, fontSize: fonts.headingThree, color: colors.black },
  small: { fontFamily: fonts.bodyMedium, fontSize: fonts.paraSizeTwo, color: colors.fontColorOne },
  heading: { ...StyleSheet.flatten(modalStyles.modalLabelTxt), ...centred, marginTop: 20 },
  place: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  placeText: { flexShrink: 1 },
});
