import { StyleSheet, Text, View } from 'react-native';

import { growth, profileFormStyles } from '@/core/theme';

import { Mandatory } from './Mandatory';

interface Props {
  title: string;
  mandatory?: boolean;
  /** A line under it. */
  info?: string;
}

/** Begins a section of a form. */
export const SectionTitle = ({ title, mandatory, info }: Props) => (
  <View style={[profileFormStyles.editProfileContainerHeader, styles.header]}>
    <Text
      accessibilityRole="header"
      maxFontSizeMultiplier={growth.large}
      style={profileFormStyles.editProfileContainerTitle}
    >
      {title}
      {mandatory && <Mandatory large />}
    </Text>
    {info && <Text style={[profileFormStyles.editProfileContainerInfo, styles.info]}>{info}</Text>}
  </View>
);

const styles = StyleSheet.create({ header: { marginBottom: 5 }, info: { marginTop: 4 } });
