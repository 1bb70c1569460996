import { useState } from 'react';
import { Keyboard, Text } from 'react-native';

import { modalStyles } from '@/core/theme';
import { AttachmentAction, showAttachmentSheet } from '@/screens/attachments';
import { Question } from '@/widgets';
import { MessageBox, SensitiveLinkModal, useDraftFiles } from '@/widgets/writing';

import { useOpenJob } from '../openJob';

import { draftOfJob } from './rules';
import { useJobAnswer } from './useJobAnswer';

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

/** The first message to the job's client. */
export function Answer() {
  const { job } = useOpenJob();
  const files = useDraftFiles(draftOfJob(job.id));
  const [isUploading, setUploading] = useState(false);
  const answer = useJobAnswer();

  function sendMessage() {
    Keyboard.dismiss();
    answer.sendMessage();
  }

  return (
    <>
      <AttachmentAction
        source="send_message"
        pathname="/find-jobs"
        {...files}
        actionButtonDisableHandler={setUploading}
        buyerPayment={[]}
      />
      <MessageBox
        draft={draftOfJob(job.id)}
        placeholder="Reach out to the client here"
        onSend={sendMessage}
        onAttach={() => showAttachmentSheet('send_message')}
        // A file that is added now would come too late.
        canAttach={!answer.isSending}
        canSend={!isUploading}
        isSending={answer.isSending}
      />
      <Question
        visible={answer.sensitiveModal}
        onClose={answer.closeSensitiveModal}
        title="Please keep conversations on the platform."
        stacked
        answers={[{ label: 'Send it Anyway', onPress: answer.sendMsgAnyway }, { label: 'Cancel' }]}
      >
        <Text style={paragraph}>
          We ask that you keep conversations with customers on the Quellary platform. We strive to provide
          both customers and artists a safe and secure experience and we are unable to provide assistance when
          projects are moved outside the platform.
        </Text>
        <Text style={paragraph}>
          Please return the conversation to the platform once a site visit or phone call is complete.
        </Text>
      </Question>
      <SensitiveLinkModal
        visible={answer.sensitiveLink}
        linksBlocked={answer.linksBlocked}
        phoneNumberBlocked={answer.phoneNumberBlocked}
        numbers
        path="/find-jobs"
        sensitiveLinkOff={answer.sensitiveLinkOff}
      />
    </>
  );
}
