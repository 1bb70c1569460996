import { StyleSheet, Text, View } from 'react-native';

import type { ServerText } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { FileIcon } from '@/icons';

import { fileName, linksOf } from './files';

/** The files of a message, by their names. */
export const Attachments = ({ attachment }: { attachment: ServerText | undefined }) => (
  <View style={styles.files}>
    {linksOf(attachment).map((link) => (
      <View key={link} style={styles.file}>
        <FileIcon width={20} height={20} />
        <Text numberOfLines={1} style={styles.name}>
          {fileName(link)}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    padding: 8,
    borderWidth: 1,
    borderColor: colors.bgPrimary,
    borderRadius: 6,
  },
  name: {
    flexShrink: 1,
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive,
    color: colors.secondaryBlack,
  },
});
