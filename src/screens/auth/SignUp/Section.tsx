import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { CentredText } from '@/widgets';
import { Mandatory } from '@/widgets/form';

interface Props {
  title: string;
  mandatory?: boolean;
  info: string;
  children: ReactNode;
}

/** A part of the registration, under a title in its middle. */
export const Section = ({ title, mandatory, info, children }: Props) => (
  <View style={styles.section}>
    <CentredText accessibilityRole="header" style={[layoutStyles.pageTitleTextTernary, styles.title]}>
      {title}
      {mandatory && <Mandatory large />}
    </CentredText>
    <CentredText style={layoutStyles.pageTitleInfoText}>{info}</CentredText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 30 },
  title: { marginVertical: 0 },
});
