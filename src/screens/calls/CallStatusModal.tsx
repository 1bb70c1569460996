import { Text } from 'react-native';

import { openSupport } from '@/core/helpers';
import { useStore } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { useOpenOrder } from '@/screens/openOrder';
import { Question, TextLink } from '@/widgets';

import { callTime } from './callTime';

interface Props {
  callStautsModalOff: () => void;
}

const line = [modalStyles.ModalInfoTxt, modalStyles.modalDivisionGapHalf];

/** How a call within the app has ended. */
export function CallStatusModal({ callStautsModalOff }: Props) {
  const { userFirst } = useOpenOrder();
  const duration = useStore((state) => Number(state.callDuration));
  const callError = useStore((state) => state.callError);
  const length = duration > 0 ? ` of duration : ${callTime(duration)}` : " didn't connect";

  return (
    <Question visible onClose={callStautsModalOff} title="Call Disconnected" answers={[{ label: 'Okay' }]}>
      <Text style={line}>
        {`Call with ${userFirst}${callError ? ' ended due to network failure.' : length}`}
      </Text>
      {callError !== '' && (
        <>
          <Text style={[line, layoutStyles.boldTxt]}>{`Error Code: ${callError}`}</Text>
          <Text style={line}>
            Need help? Contact the{' '}
            <TextLink onPress={openSupport} style={[layoutStyles.primaryBoldText, layoutStyles.linkBoldText]}>
              support team
            </TextLink>
          </Text>
        </>
      )}
    </Question>
  );
}
