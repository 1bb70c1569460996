import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/api';
import { openConversationPolicy } from '@/core/helpers';
import { colors, layoutStyles, modalStyles } from '@/core/theme';
import { CopyIcon } from '@/icons';
import { IconButton, Question } from '@/widgets';

import { copyRelayAddress } from '../notices';

import { CallingFeature } from './CallingFeature';

interface Props {
  visible: boolean;
  /** What must go before the message can. */
  linksBlocked: string[];
  emailsBlocked?: string[];
  phoneNumberBlocked?: string[];
  /** The address under which the seller gets this order's mail. */
  artistEmail?: string;
  orderId?: Id;
  /** Phone numbers are never let through where this opens. */
  numbers?: boolean;
  path: '/orders' | '/find-jobs';
  sensitiveLinkOff: () => void;
}

const paragraph = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];
const link = [layoutStyles.primaryBoldText, layoutStyles.textDecorationUnderline];

/** Lists the contact details that hold a message back, and what the platform offers in their place. */
export function SensitiveLinkModal({
  visible,
  linksBlocked,
  emailsBlocked = [],
  phoneNumberBlocked = [],
  artistEmail = '',
  orderId,
  numbers = false,
  path,
  sensitiveLinkOff,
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
        <Text accessibilityRole="link" onPress={openPolicy} style={link}>
          conversation policy.
        </Text>
      </Text>
      {linksBlocked.length > 0 && (
        <View style={modalStyles.modalDivisionGapHalf}>
          <Text style={modalStyles.ModalInfoTxt}>
            Please remove the below info before sending the message:
          </Text>
          {linksBlocked.map((item, place) => (
            <Text key={place} style={[modalStyles.ModalWarningLinkTxt, layoutStyles.textCenter]}>
              {`'${item}'`}
            </Text>
          ))}
        </View>
      )}
      {emailsBlocked.length > 0 && (
        <View style={modalStyles.modalDivisionGapHalf}>
          <Text style={modalStyles.ModalInfoTxt}>
            It looks like you have tried sharing your email. Please try our order based email{' '}
            <Text style={layoutStyles.primaryBoldText}>{artistEmail}</Text>
          </Text>
          {artistEmail !== '' && (
            <IconButton
              label="Copy the email address"
              onPress={() => void copyRelayAddress(artistEmail, orderId, 'Sensitive info popup')}
              style={styles.copy}
            >
              <CopyIcon width={20} height={20} filledColor={colors.black} />
            </IconButton>
          )}
        </View>
      )}
      {phoneNumberBlocked.length > 0 && <CallingFeature />}
      <Text style={paragraph}>
        {`To send, please remove all outside links ${numbers ? 'and numbers' : ''} from your text.`}
      </Text>
    </Question>
  );
}

const styles = StyleSheet.create({
  copy: { alignSelf: 'center', padding: 12 },
});
