/*
 * Draws one row of the lists of followers and savers: a profile image, a first name and a date.
 * The last name goes to the profile image alone and isn't written out. A missing first name
 * becomes an empty text before it is capitalised, so the row keeps its date and its place.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { capitalised } from '@/core/helpers';
import type { ClientFollower } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { ChatProfileImg } from '@/widgets';

import { row } from './row';

/** A client, and since when they have been interested. */
export const Client = ({ user_first_name, user_last_name, follow_date }: ClientFollower) => (
  <View style={row}>
    <ChatProfileImg firstName={user_first_name} lastName={user_last_name} />
    <View style={styles.facts}>
      <Text numberOfLines={1} style={layoutStyles.regularTxtSmall}>
        {capitalised(user_first_name ?? '')}
      </Text>
      <Text style={layoutStyles.regularTxtExtraSmall}>{formatDate(follow_date, 'DD-MM-YYYY')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // The date goes below a name that needs the line.
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
});
