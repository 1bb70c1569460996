import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { useSeller } from '@/core/store';
import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { CircleIcon } from '@/icons';
import { Pressable, Question } from '@/widgets';

import { hasLeadsStatus, leadsOffBecause } from './rules';

const reasons = {
  muralsOffPlatform:
    'Quellary allows for orders to go off-platform for site visits & phone calls. However, they need to be brought back to the platform after. The account will only go OFF for new leads, if you have reached the max number of leads that are currently off-platform and have not been brought back. Please bring them back to the platform. Click ‘Quiet Off-Platform’ to learn more about these orders.',
  offPlatform:
    "Your account's new lead status is currently OFF because enquiries have been taken off the platform. Bringing the enquiries back to the platform will activate your leads to ON for your account.",
  vacation:
    'New leads are currently off because you are in Vacation Mode. To disable Vacation Mode, please change the settings.',
};
const ALL_WELL =
  "Your account's new lead status is now ON! You can start receiving enquiries on the platform. Keep an eye on your dashboard/notifications for new leads.";

/** In the header: whether new leads reach the seller, and why not. */
export function NewLeadsStatus() {
  const [isOpen, setOpen] = useState(false);
  const seller = useSeller();
  if (!hasLeadsStatus(seller)) return null;
  const reason = leadsOffBecause(seller);
  const status = reason ? 'OFF' : 'ON';

  function handleModalVisible() {
    const { seller_id, subscription_role, subscribed } = seller!;
    const action = isOpen ? 'Close Popup' : 'View Popup';
    MixPanelTrack.newLeadsStatus(seller_id, action, subscription_role || '', subscribed || '');
    setOpen(!isOpen);
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`New Leads: ${status}`}
        onPress={handleModalVisible}
        style={styles.pill}
      >
        <Text maxFontSizeMultiplier={growth.inPlace} style={styles.text}>
          New Leads:
        </Text>
        <View style={styles.status}>
          <CircleIcon width={8} height={8} filledColor={reason ? colors.customRed : colors.green} />
          <Text maxFontSizeMultiplier={growth.inPlace} style={styles.text}>
            {status}
          </Text>
        </View>
      </Pressable>
      <Question
        visible={isOpen}
        onClose={handleModalVisible}
        title={`New Leads: ${status}`}
        answers={[{ label: 'Okay' }]}
        style={styles.window}
      >
        {reason ? reasons[reason] : ALL_WELL}
      </Question>
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    // On the narrowest phones the status stands in a second line.
    flexWrap: 'wrap',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 50,
    backgroundColor: colors.bgPrimary,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: {
    ...layoutStyles.regularTxtExtraSmall,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeSix,
  },
  window: { maxHeight: '80%' },
});
