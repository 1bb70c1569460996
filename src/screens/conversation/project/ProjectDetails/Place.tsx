/*
 * Shows a location as one wide row, in one of two forms. A readable place is a link that hands its
 * text to the project's showOnMap.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { ExternalLinkIcon } from '@/icons';

import { Fact } from '../Fact';

import type { Project } from './project';

/** Leads to a map unless the seller may not know the place. */
export function Place({ project: { blocked, showOnMap }, text }: { project: Project; text: string }) {
  // An empty text takes this branch as well, so there is no link that would ask for a map of
  // nowhere.
  if (blocked || !text) {
    return (
      <Fact shape="wide" kind="place" label="Location:">
        {masked(text)}
      </Fact>
    );
  }
  return (
    <Fact shape="wide" kind="place" label="Location:" onPress={() => showOnMap(text)}>
      <View style={styles.link}>
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{text}</Text>
        <ExternalLinkIcon width={12} height={12} filledColor={colors.secondaryBlack} />
      </View>
    </Fact>
  );
}

/**
 * Shrinking lets a long place wrap within the row instead of pushing the icon out of it.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
