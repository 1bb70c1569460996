import { useSend } from '@/core/hooks';
import { signOut } from '@/core/session';
import { Question } from '@/widgets';

interface Props {
  visible: boolean;
  /** The seller stays signed in. */
  handleModalVisible: () => void;
}

export function LogOutModal({ visible, handleModalVisible }: Props) {
  const [logout, leaving] = useSend('sign-out');
  return (
    <Question
      visible={visible}
      waits
      onClose={handleModalVisible}
      title="Are you sure you want to Log Out?"
      answers={[
        { label: 'No' },
        { label: 'Yes', busy: leaving, onPress: () => void logout(() => signOut('More')) },
      ]}
    />
  );
}
