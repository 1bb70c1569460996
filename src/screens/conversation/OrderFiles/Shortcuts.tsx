/*
 * Draws a row of tiles that lead from an order's files back to its conversation: a call, an offer,
 * the project's details. The order is the first one in the store, and each tile has its own
 * condition for being shown. The tiles act through the store and the sheets, not through
 * callbacks, because what they open belongs to another screen. Only the offer also goes back.
 */
import { StyleSheet, Text, View } from 'react-native';

import { back } from '@/core/navigation';
import { actions, getState, useStore } from '@/core/store';
import { colors, growth, layoutStyles } from '@/core/theme';
import { CallIcon, OfferIcon, ProjectDetailsIcon } from '@/icons';
import { Pressable } from '@/widgets';
import { hideSheet, showSheet } from '@/widgets/sheet';

import { takesOffers } from '../panel';

/** Belongs to the order's screen below, and opens over this one. */
const PROJECT_DETAILS = 'project_details_actionsheet';

async function call() {
  await hideSheet(PROJECT_DETAILS);
  // The calling dialog is asked for 300 ms after the hiding of the sheet has resolved, so that the
  // one is gone before the other comes.
  setTimeout(() => actions.showCallingModal({ displayCallingModal: true }), 300);
}

function offer() {
  // Both values are read once, before anything is written. The second condition below therefore
  // still sees 'chat' after the first has changed the tab.
  const { activeOrderConvTab, offerAddEditView } = getState();
  if (activeOrderConvTab === 'chat') actions.setActiveOrderConvTab('invoice');
  // Coming from the chat, the flag is set in any case; on the other tab only if no offer is being
  // edited, so an open editor is left alone.
  if (activeOrderConvTab === 'chat' || !offerAddEditView) actions.setOfferAddEditView(true);
  back();
}

const details = () => showSheet(PROJECT_DETAILS);

/** Ways back into the order's conversation. */
export function Shortcuts({ canCall }: { canCall: boolean }) {
  const order = useStore((state) => state.orderDetails[0]);
  // The store may hold no order yet. `order` is then undefined, and the filter below drops Offer
  // and Details, while Call depends on `canCall` alone.
  const tiles = [
    {
      label: 'Call',
      onPress: call,
      icon: <CallIcon width={25} height={25} />,
      shown: canCall,
    },
    {
      label: 'Offer',
      onPress: offer,
      icon: <OfferIcon width={28} height={28} />,
      shown: order && takesOffers(order),
    },
    {
      label: 'Details',
      onPress: details,
      icon: <ProjectDetailsIcon width={25} height={25} />,
      shown: order,
    },
  ];

  return (
    <View style={styles.row}>
      {tiles
        .filter(({ shown }) => shown)
        .map(({ label, onPress, icon }) => (
          <Pressable key={label} accessibilityRole="button" onPress={onPress} style={styles.tile}>
            <View style={styles.icon}>{icon}</View>
            <Text maxFontSizeMultiplier={growth.large} style={styles.label}>
              {label}
            </Text>
          </Pressable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 15 },
  tile: {
    width: '25%',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: colors.bgQuinary,
  },
  icon: { height: 28, justifyContent: 'center' },
  label: { ...layoutStyles.regularTxtExtraSmall, ...layoutStyles.semiBoldTxt },
});
