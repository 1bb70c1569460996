import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { ProgressBar } from '@/widgets';

import type { Upload } from './uploads';

export function UploadTile({ progress, uploadedSize, totalSize }: Upload) {
  return (
    <View style={styles.entry}>
      <View accessibilityRole="progressbar" aria-valuenow={Math.floor(progress)} style={styles.box}>
        <View style={styles.bar}>
          <ProgressBar percentage={progress} height={10} showInfo={false} />
        </View>
        <Text style={layoutStyles.regularTxtExtraSmall}>{Math.floor(progress)}%</Text>
      </View>
      <Text style={styles.size}>{`${uploadedSize.toFixed(1)}MB / ${totalSize.toFixed(1)}MB`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingTop: 8 },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderDivisionColor,
    borderRadius: 10,
  },
  bar: { width: '80%', marginBottom: 6 },
  size: { ...layoutStyles.regularTxtExtraSmall, fontSize: 11, textAlign: 'center', maxWidth: 100 },
});
