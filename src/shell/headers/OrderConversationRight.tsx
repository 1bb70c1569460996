import { StyleSheet, View } from 'react-native';

import { ShowMessage } from '@/core/notices';
import { actions, getState, useStore } from '@/core/store';
import { colors, headerStyles } from '@/core/theme';
import { isArchived } from '@/domain/orderFacts';
import { CalendarIcon, EmptyNoteIcon, MenuDotsIcon, PhoneIcon, WrittenNoteIcon } from '@/icons';
import { mayActOrTell } from '@/screens/openOrder';

import { HeaderButton } from './HeaderButton';

const ink = colors.fontColorTwo;

function showMeetings() {
  const [order] = getState().orderDetails;
  if (isArchived(order)) ShowMessage.message('You have marked this order as archived');
  else if (mayActOrTell()) actions.showOrderEventsModal(true);
}

export function OrderConversationRight() {
  const showAddNotesIcon = useStore((state) => state.showAddNotesIcon);
  const NoteIcon = useStore((state) => state.orderNotes) ? WrittenNoteIcon : EmptyNoteIcon;
  // Until the order is there, nothing takes the place of what is still to come.
  const room = useStore(({ displayNumber }) => displayNumber === null) && (
    <View style={headerStyles.headerBtn} />
  );
  const canCall = useStore(
    ({ displayNumber, callingNumber, suspendOrderActions }) =>
      displayNumber && !!callingNumber && !suspendOrderActions,
  );

  return (
    <View style={styles.row}>
      <HeaderButton label="Meetings" onPress={showMeetings}>
        <CalendarIcon width={24} height={24} filledColor={ink} />
      </HeaderButton>
      {showAddNotesIcon ? (
        <HeaderButton
          label="Private note"
          onPress={() => actions.addNotesModalVisibility({ showNotesModal: true, reloadOrderDetails: false })}
        >
          <NoteIcon width={25} height={25} filledColor={ink} />
        </HeaderButton>
      ) : (
        room
      )}
      {canCall ? (
        <HeaderButton label="Call" onPress={() => actions.showCallingModal({ displayCallingModal: true })}>
          <PhoneIcon width={16} height={16} filledColor={colors.secondaryBlack} />
        </HeaderButton>
      ) : (
        room
      )}
      <HeaderButton label="Order menu" onPress={() => actions.showActionSheet(true)}>
        <MenuDotsIcon width={6} height={18} filledColor={ink} />
      </HeaderButton>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
