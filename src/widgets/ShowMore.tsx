import { StyleSheet, View } from 'react-native';

import { DownIcon } from '@/icons';

import { BusyButton } from './BusyButton';

/** Below a list that shows only some of its rows until more are asked for. */
export const ShowMore = ({ open, onPress }: { open: boolean; onPress: () => void }) => (
  <BusyButton
    label={open ? 'Show less' : 'Show More'}
    variant="btnUnderLine"
    icon={
      <View style={[styles.chevron, open && styles.up]}>
        <DownIcon width={10} height={16} />
      </View>
    }
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  chevron: { marginRight: 12 },
  up: { transform: [{ rotate: '180deg' }] },
});
