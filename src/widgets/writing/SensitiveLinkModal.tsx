import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { openConversationPolicy } from '@/core/helpers';
import { layoutStyles, modalStyles } from '@/core/theme';

import { Question } from '../question';
import { TextLink } from '../TextLink';

import { CallingFeature } from './CallingFeature';
import { FoundDetails } from './FoundDetails';

interface Props {
  visible: boolean;
  /** What must go before the message can. */
  linksBlocked: string[];
  phoneNumberBlocked?: string[];
  /** Phone numbers are never let through where this opens. */
  numbers?: boolean;
  path: '/orders' | '/find-jobs';
  sensitiveLinkOff: () => void;
  /** What the platform offers in place of an e-mail address. */
  children?: ReactNode;
}

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];
const link = [layoutStyles.primaryBoldText, layoutStyles.textDecorationUnderline];

/** Lists the contact details that hold a message back, and what the platform offers in their place. */
export function SensitiveLinkModal({
  visible,
  linksBlocked,
  phoneNumberBlocked = [],
  numbers = false,
  path,
  sensitiveLinkOff,
  children,
}: Props) {
  function openPolicy() {
    openConversationPolicy(path);
    sensitiveLinkOff();
  }

  return (
    <Question
      visible={visible}
      onClose={sensitiveLinkOff}
      title="We noticed that you are trying to share contact info...."
      answers={[{ label: 'Okay' }]}
    >
      <Text style={paragraph}>
        We ask that you keep conversations with customers on the Quellary platform. We strive to provide both
        customers and artists a safe and secure experience and we are unable to provide assistance when
        projects are moved outside the platform. To learn more please visit our{' '}
        <TextLink onPress={openPolicy} style={link}>
          conversation policy.
        </TextLink>
      </Text>
      <FoundDetails title="Please remove the below info before sending the message:" found={linksBlocked} />
      {children}
      {phoneNumberBlocked.length > 0 && <CallingFeature />}
      <Text style={paragraph}>
        {`To send, please remove all outside links ${numbers ? 'and numbers' : ''} from your text.`}
      </Text>
    </Question>
  );
}
