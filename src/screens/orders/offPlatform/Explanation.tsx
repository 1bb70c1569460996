import { Question } from '@/widgets';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** What it means when an order goes quiet. */
export const Explanation = ({ visible, onClose }: Props) => (
  <Question
    visible={visible}
    onClose={onClose}
    title="Quiet Off-Platform Activity"
    answers={[{ label: 'Okay' }]}
  >
    As per Quellary terms agreed upon, it is mandatory for all conversations to be on the platform before or
    after site visits, phone calls, payments or any such events. It is important for us to be in the loop and
    know where things are at. Please use this list to bring back conversations on the platform or to update
    our team, in order to keep getting new leads for no upfront costs from the platform.
  </Question>
);
