import { StyleSheet, Text } from 'react-native';

import { growth, layoutStyles } from '@/core/theme';

export const MapFact = ({ label, children }: { label: string; children: string }) => (
  <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxtExtraSmall}>
    <Text style={styles.label}>{label}</Text>
    {`  ${children}`}
  </Text>
);

const styles = StyleSheet.create({ label: layoutStyles.semiBoldTxt });
