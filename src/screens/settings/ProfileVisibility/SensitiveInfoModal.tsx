import { Text, View } from 'react-native';

import { layoutStyles, modalStyles } from '@/core/theme';
import { Question } from '@/widgets';

import type { Blocked } from './rules';

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

/** Lists the contact details that keep an announcement from being saved. */
export function SensitiveInfoModal({
  linksBlocked,
  phoneNumberBlocked,
  sensitiveLinkOff,
}: Blocked & { sensitiveLinkOff: () => void }) {
  const found = [...linksBlocked, ...phoneNumberBlocked];
  return (
    <Question
      visible
      onClose={sensitiveLinkOff}
      title="Oops! We can’t save that."
      answers={[{ label: 'Okay' }]}
    >
      <Text style={paragraph}>
        We kindly ask that you keep client conversation on the Quellary platform. Your safety is of the utmost
        importance and we are unable to provide insurance* and assistance to jobs that move outside the
        platform.
      </Text>
      {found.length > 0 && (
        <View style={modalStyles.modalDivisionGapHalf}>
          <Text style={modalStyles.ModalInfoTxt}>Please remove the below info to save the announcement:</Text>
          {found.map((item, place) => (
            <Text key={place} style={[modalStyles.ModalWarningLinkTxt, layoutStyles.textCenter]}>
              {`'${item}'`}
            </Text>
          ))}
        </View>
      )}
      <Text style={paragraph}>
        To send, please remove all outside links, numbers & social media keywords from your announcement.
      </Text>
    </Question>
  );
}
