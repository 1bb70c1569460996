import { buttonStyles } from '@/core/theme';
import { Answers } from '@/widgets';

interface Props {
  busy: boolean;
  verify: () => void;
  cancel: () => void;
}

const textStyle = buttonStyles.btntxtSmall;

export const Buttons = ({ busy, verify, cancel }: Props) => (
  <Answers
    onClose={cancel}
    answers={[
      { label: 'Cancel', textStyle },
      { label: 'Verify Email', busy, onPress: verify, textStyle },
    ]}
  />
);
