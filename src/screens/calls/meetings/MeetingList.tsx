import { StyleSheet, Text, View } from 'react-native';

import type { LoadState } from '@/core/hooks';
import type { OrderEvent } from '@/core/records';
import { colors, fonts, layoutStyles, modalStyles } from '@/core/theme';
import { CalendarIcon } from '@/icons';
import { BusyButton, CentredText, NotKnown } from '@/widgets';

import { agreedTime } from './times';

interface Props {
  meetings: OrderEvent[];
  /** Of the newest look for them. */
  state: LoadState;
  reload: () => unknown;
  onNew: () => void;
  onRead: (meeting: OrderEvent) => void;
}

export const MeetingList = ({ meetings, state, reload, onNew, onRead }: Props) => (
  <View>
    {meetings.length === 0 &&
      (state === 'empty' ? (
        <CentredText style={modalStyles.ModalInfoTxt}>No meetings present</CentredText>
      ) : (
        <NotKnown state={state} reload={reload} inPage />
      ))}
    <BusyButton label="Schedule New Meeting" onPress={onNew} />
    {meetings.map((meeting, index) => (
      <View key={index} style={styles.row}>
        <CalendarIcon width={24} height={24} filledColor={colors.black} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={modalStyles.modalLabelTxt}>
            {meeting.title}
          </Text>
          {!!meeting.description && (
            <Text numberOfLines={2} style={layoutStyles.regularTxtSmall}>
              {meeting.description}
            </Text>
          )}
          <Text style={styles.date}>
            {agreedTime(meeting.start_date)?.format('dddd, DD-MMM-YYYY - hh:mm A')}
          </Text>
          <BusyButton
            label="Read More"
            accessibilityLabel={`Read More: ${meeting.title}`}
            variant="btnSecondary"
            onPress={() => onRead(meeting)}
            style={styles.more}
            textStyle={styles.moreText}
          />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 18,
    borderTopWidth: 1,
    borderTopColor: colors.borderDivisionColor,
  },
  texts: { flex: 1, gap: 8, alignItems: 'flex-start' },
  date: {
    ...StyleSheet.flatten(layoutStyles.regularTxtExtraSmall),
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.bgQuinary,
  },
  more: { width: 'auto', minHeight: 40, paddingHorizontal: 18, marginVertical: 0 },
  moreText: { fontSize: fonts.paraSizeThree },
});
