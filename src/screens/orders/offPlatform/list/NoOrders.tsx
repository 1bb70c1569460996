import { modalStyles } from '@/core/theme';
import { BusyButton, CentredText } from '@/widgets';

export const NoOrders = ({ onClose }: { onClose: () => void }) => (
  <>
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      No order marked as Quiet Off-Platform Activity
    </CentredText>
    <CentredText style={modalStyles.ModalInfoTxt}>
      {'There are currently no orders labeled as Off Platform.  Enjoy using Quellary.'}
    </CentredText>
    <BusyButton label="Okay" onPress={onClose} />
  </>
);
