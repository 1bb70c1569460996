import { Text } from 'react-native';

import { modalStyles } from '@/core/theme';

import { Question } from '../question';

import { FoundDetails } from './FoundDetails';

interface Props {
  visible: boolean;
  /** What can't be saved. */
  what: 'announcement' | 'description';
  /** The contact details in it. */
  found: string[];
  sensitiveLinkOff: () => void;
  /** What the seller can do. */
  children: string;
}

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

/** Tells why a text that everybody may read can't be saved. */
export const SensitiveInfoModal = ({ visible, what, found, sensitiveLinkOff, children }: Props) => (
  <Question
    visible={visible}
    onClose={sensitiveLinkOff}
    title="Oops! We can’t save that."
    answers={[{ label: 'Okay' }]}
  >
    <Text style={paragraph}>
      We kindly ask that you keep client conversation on the Quellary platform. Your safety is of the utmost
      importance and we are unable to provide insurance* and assistance to jobs that move outside the
      platform.
    </Text>
    <FoundDetails title={`Please remove the below info to save the ${what}:`} found={found} />
    <Text style={paragraph}>{children}</Text>
  </Question>
);
