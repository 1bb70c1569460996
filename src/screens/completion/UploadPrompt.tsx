import { StyleSheet, Text } from 'react-native';

import { layoutStyles } from '@/core/theme';

/** What stands in the area that takes the pictures of a finished job. */
export const UploadPrompt = ({ text }: { text: string }) => (
  <>
    <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt, styles.centred]}>
      Click to add file to this area to upload
    </Text>
    <Text style={[layoutStyles.regularTxtExtraSmall, styles.centred]}>{text}</Text>
  </>
);

export const FINISHED_WORK =
  "We'd love to see what you have created, please share the final artwork images. We also love WIP shots and photos of the artwork with you in it.";

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
