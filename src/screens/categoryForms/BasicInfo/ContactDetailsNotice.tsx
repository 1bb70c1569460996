import { Text, View } from 'react-native';

import { layoutStyles, modalStyles } from '@/core/theme';
import { Question } from '@/widgets';

interface Props {
  /** What must go from the description; nothing while all is well. */
  found: string[];
  onClose: () => void;
}

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

export const ContactDetailsNotice = ({ found, onClose }: Props) => (
  <Question
    visible={found.length > 0}
    onClose={onClose}
    title="Oops! We can’t save that."
    answers={[{ label: 'Okay' }]}
  >
    <Text style={paragraph}>
      We kindly ask that you keep client conversation on the Quellary platform. Your safety is of the utmost
      importance and we are unable to provide insurance* and assistance to jobs that move outside the
      platform.
    </Text>
    <View style={modalStyles.modalDivisionGapHalf}>
      <Text style={modalStyles.ModalInfoTxt}>Please remove the below info to save the description:</Text>
      {found.map((item, place) => (
        <Text key={place} style={[modalStyles.ModalWarningLinkTxt, layoutStyles.textCenter]}>
          {`'${item}'`}
        </Text>
      ))}
    </View>
    <Text style={paragraph}>Need help? Contact our support team via the support option in More.</Text>
  </Question>
);
