import { View } from 'react-native';

import { modalStyles } from '@/core/theme';

import { CentredText } from '../CentredText';

/** The contact details that must go from a text. */
export const FoundDetails = ({ title, found }: { title: string; found: string[] }) =>
  found.length > 0 && (
    <View style={modalStyles.modalDivisionGapHalf}>
      <CentredText style={modalStyles.ModalInfoTxt}>{title}</CentredText>
      {found.map((item, place) => (
        <CentredText key={place} style={modalStyles.ModalWarningLinkTxt}>
          {`'${item}'`}
        </CentredText>
      ))}
    </View>
  );
