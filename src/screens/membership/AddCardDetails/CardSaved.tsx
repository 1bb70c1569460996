import { StyleSheet, Text, View } from 'react-native';

import { modalStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';
import { BusyButton } from '@/widgets';

export const CardSaved = ({ close }: { close: () => void }) => (
  <View>
    <View style={styles.picture}>
      <CheckFilledRoundIcon width={70} height={70} />
    </View>
    <Text accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      Card Details Added Successfully
    </Text>
    <BusyButton label="Okay" onPress={close} />
  </View>
);

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
