import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { versionName } from '@/device/platform';
import { WordmarkLogo } from '@/widgets';

export function Version() {
  if (!versionName) return null;
  return (
    <View style={styles.foot}>
      <WordmarkLogo width={170} height={40} />
      <Text style={layoutStyles.lightTxt}>Version: {versionName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ foot: { alignItems: 'center', paddingTop: 30, paddingBottom: 10 } });
