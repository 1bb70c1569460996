import { Text } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { actions } from '@/core/store';
import { buttonStyles, layoutStyles, modalStyles } from '@/core/theme';
import { CategoryId } from '@/domain/categories';
import { Question, TextLink } from '@/widgets';
import { CallingFeature } from '@/widgets/writing';

import type { Sending } from './useSendMessage';

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

interface Props {
  sending: Sending;
  order: Pick<OrderDetails, 'job_category_id' | 'category_id'> | undefined;
}

/** Asks the seller to stay on the platform, and sends all the same if they must. */
export function KeepOnPlatformModal({ sending, order }: Props) {
  const { modalVisible, phoneNumberBlocked, hasMeetingLinks, sendMsgAnyway, closeModal } = sending;
  const isMural = [order?.job_category_id, order?.category_id].includes(CategoryId.mural);

  function scheduleMeeting() {
    actions.showOrderEventsModal(true);
    closeModal();
  }

  return (
    <Question
      visible={modalVisible}
      onClose={closeModal}
      title="Please keep conversations on the platform."
      stacked
      answers={[
        isMural
          ? {
              label: 'I understand, send the message',
              onPress: sendMsgAnyway,
              textStyle: buttonStyles.btntxtSmall,
            }
          : { label: 'Send It Anyway', onPress: sendMsgAnyway },
        { label: 'Cancel' },
      ]}
    >
      <Text style={paragraph}>
        {isMural
          ? "It appears we're moving off-platform. Let's aim to keep our discussions here whenever possible. If it's necessary to go off-platform, kindly ensure to return the conversation here within 48 hours to avoid any auto reduction in your quiet off-platform limit."
          : 'We ask that you keep conversations with customers on the Quellary platform. We strive to provide both customers and artists a safe and secure experience and we are unable to provide assistance when projects are moved outside the platform.'}
      </Text>
      {phoneNumberBlocked.length > 0 && <CallingFeature />}
      {hasMeetingLinks && (
        <Text style={paragraph}>
          It looks like you have tried sharing meeting link. Try our built-in{' '}
          <TextLink
            onPress={scheduleMeeting}
            style={[
              layoutStyles.primaryBoldText,
              layoutStyles.linkBoldText,
              layoutStyles.textDecorationUnderline,
            ]}
          >
            Schedule Meeting
          </TextLink>
        </Text>
      )}
      <Text style={paragraph}>
        Please return the conversation to the platform once a site visit or phone call is complete.
      </Text>
    </Question>
  );
}
