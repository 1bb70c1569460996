import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ShowMessage } from '@/core/notices';
import { actions, getState, useStore } from '@/core/store';
import { colors, headerStyles } from '@/core/theme';
import { isArchived } from '@/domain/orderFacts';
import { CalendarIcon, EmptyNoteIcon, MenuDotsIcon, PhoneIcon, WrittenNoteIcon } from '@/icons';
import { mayActOrTell } from '@/screens/openOrder';

import { HeaderButton } from './HeaderButton';

const ink = colors.fontColorTwo;

const Button = (props: ComponentProps<typeof HeaderButton>) => (
  <HeaderButton style={styles.button} {...props} />
);

function showMeetings() {
  const [order] = getState().orderDetails;
  if (isArchived(order)) ShowMessage.message('You have marked this order as archived');
  else if (mayActOrTell()) actions.showOrderEventsModal(true);
}

export function OrderConversationRight() {
  const showAddNotesIcon = useStore((state) => state.showAddNotesIcon);
  const NoteIcon = useStore((state) => state.orderNotes) ? WrittenNoteIcon : EmptyNoteIcon;
  // Until the order is there, nothing takes the place of what is still to come.
  const room = useStore(({ displayNumber }) => displayNumber === null) && <View style={styles.button} />;
  const canCall = useStore(
    ({ displayNumber, callingNumber, suspendOrderActions }) =>
      displayNumber && !!callingNumber && !suspendOrderActions,
  );

  return (
    <View style={styles.row}>
      <Button label="Meetings" onPress={showMeetings}>
        <CalendarIcon width={24} height={24} filledColor={ink} />
      </Button>
      {showAddNotesIcon ? (
        <Button
          label="Private note"
          onPress={() => actions.addNotesModalVisibility({ showNotesModal: true, reloadOrderDetails: false })}
        >
          <NoteIcon width={25} height={25} filledColor={ink} />
        </Button>
      ) : (
        room
      )}
      {canCall ? (
        <Button label="Call" onPress={() => actions.showCallingModal({ displayCallingModal: true })}>
          <PhoneIcon width={16} height={16} filledColor={colors.secondaryBlack} />
        </Button>
      ) : (
        room
      )}
      <Button label="Order menu" onPress={() => actions.showActionSheet(true)}>
        <MenuDotsIcon width={6} height={18} filledColor={ink} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Narrow, so that most names have room beside four of them.
  button: { ...headerStyles.headerBtn, width: 38 },
});
