import { Text } from 'react-native';

import { modalStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

export const NoOrders = ({ onClose }: { onClose: () => void }) => (
  <>
    <Text accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      No order marked as Quiet Off-Platform Activity
    </Text>
    <Text style={modalStyles.ModalInfoTxt}>
      {'There are currently no orders labeled as Off Platform.  Enjoy using Quellary.'}
    </Text>
    <BusyButton label="Okay" onPress={onClose} />
  </>
);
