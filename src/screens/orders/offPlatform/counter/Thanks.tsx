import { StyleSheet, View } from 'react-native';

import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { layoutStyles, modalStyles } from '@/core/theme';
import { BadgeCheckFilledIcon } from '@/icons';
import { BusyButton, CentredText, TextLink } from '@/widgets';

import type { Option } from './options';

interface Props {
  option: Option;
  /** "Quiet", or nothing for an order that isn't marked as such. */
  kind: string;
  onClose: () => void;
}

/** After the marketplace has got the answer. */
export const Thanks = ({ option, kind, onClose }: Props) => (
  <View style={styles.page}>
    <BadgeCheckFilledIcon width={60} height={60} />
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      Details Submitted
    </CentredText>
    <CentredText style={styles.text}>
      Thank You for submitting the details. The system will do the automated review.
    </CentredText>
    <CentredText style={styles.text}>
      {`Bringing back conversations on Quellary is mandatory and that is the only way to revive your ${kind} Off-Platform Limit.`}
    </CentredText>
    {option === 'Still Going' && (
      <CentredText style={styles.text}>
        {'Alternatively, if you are having email conversations, please cc: '}
        <TextLink
          onPress={() => void openOrTell(`mailto:${config.operationsEmail}`)}
          style={layoutStyles.textDecorationUnderline}
        >
          {config.operationsEmail}
        </TextLink>
        {' in your correspondence with clients.'}
      </CentredText>
    )}
    <BusyButton label="Okay" onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  text: { ...modalStyles.ModalInfoTxt, marginBottom: 15 },
});
