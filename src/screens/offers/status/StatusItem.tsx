import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { isCompleted, StatusId } from '@/domain/orderStatus';
import { CheckFilledRoundIcon } from '@/icons';
import { useOpenOrder } from '@/screens/openOrder';
import { CentredText } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { StatusButton } from './StatusButton';
import { useLeadStatus } from './useLeadStatus';

const PALE_RED = '#FFF4F4';

interface Props {
  onNotForMe: () => void;
  /** Missing while a job can't be completed from here. */
  onComplete?: () => void;
  completing: boolean;
}

/** Where the lead stands, and what the seller can make of it. */
export function StatusItem({ onNotForMe, onComplete, completing }: Props) {
  const { order, dummyOrder } = useOpenOrder();
  const { movingTo, moveTo } = useLeadStatus();
  const mark = useMark('completed');
  if (!order) return null;
  const now = order.order_status;
  if (now === StatusId.lost) return <Lost />;

  const pill = (label: string, status: number, color?: string) => (
    <StatusButton
      label={label}
      color={status === now ? colors.white : color}
      background={status === now ? colors.primary : undefined}
      current={status === now}
      busy={movingTo === status}
      disabled={dummyOrder}
      onPress={() => void moveTo(status)}
    />
  );

  return (
    <View style={styles.strip}>
      <CentredText accessibilityRole="header" style={layoutStyles.primaryBoldText}>
        What&apos;s the final status of your lead
      </CentredText>
      {isCompleted(now) ? (
        <View style={styles.completed}>
          <CheckFilledRoundIcon width={22} height={22} filledColor={colors.white} />
          <Text style={styles.completedText}>Completed</Text>
        </View>
      ) : (
        <View style={styles.pills}>
          {pill('New', StatusId.new)}
          {pill('In Conversation', StatusId.inConversation)}
          {pill('Quoted', StatusId.quoted)}
          {pill('Won', StatusId.won, colors.primary)}
          <StatusButton
            label="Not For Me"
            color={colors.customRed}
            background={PALE_RED}
            disabled={dummyOrder}
            onPress={onNotForMe}
          />
          <StatusButton
            label="Inactive"
            color={now === StatusId.inactive ? colors.white : colors.customRed}
            background={now === StatusId.inactive ? colors.customRed : PALE_RED}
            current={now === StatusId.inactive}
            busy={movingTo === StatusId.inactive}
            disabled={dummyOrder}
            onPress={() => void moveTo(StatusId.inactive)}
          />
          {onComplete && (
            <StatusButton
              ref={mark}
              label="Completed"
              color={colors.blue}
              busy={completing}
              disabled={dummyOrder}
              onPress={onComplete}
            />
          )}
        </View>
      )}
    </View>
  );
}

/** The client has decided, and there is nothing to move. */
function Lost() {
  const { orderId, order, userFirst } = useOpenOrder();
  return (
    <CentredText style={[layoutStyles.primaryBoldText, styles.strip]}>
      {order?.archive_type === 'archive'
        ? `Customer ${userFirst} you've been communicating with about order #${orderId} has archived your conversation. If the customer wishes to re-open the conversation, they can do so.`
        : 'This client has hired another artist for this project.'}
    </CentredText>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: '5%', paddingVertical: 20 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 15 },
  completed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.green,
    borderRadius: 50,
    paddingVertical: 10,
    marginTop: 15,
  },
  completedText: { fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeThree, color: colors.white },
});
