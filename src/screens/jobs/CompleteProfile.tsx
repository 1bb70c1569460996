import { MixPanelTrack } from '@/core/analytics';
import { actions, getSeller, getState } from '@/core/store';
import { colors } from '@/core/theme';
import { InfoIconOutlined } from '@/icons';
import { BusyButton } from '@/widgets';

/** Leads to what is still missing in the seller's profile. */
function handleProgressModal() {
  const opens = !getState().showProgressModal;
  actions.showProgressModal(opens);
  const seller = getSeller();
  if (!opens) return;
  MixPanelTrack.findJobsAccountNotLive(
    seller?.seller_id,
    seller?.progress_meter,
    'view profile progress pop up',
  );
}

export const CompleteProfile = () => (
  <BusyButton
    label="Complete Your Profile"
    icon={<InfoIconOutlined width={20} height={20} filledColor={colors.black} />}
    onPress={handleProgressModal}
    style={{ gap: 8, marginVertical: 0 }}
  />
);
