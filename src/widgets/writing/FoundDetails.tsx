import { Text, View } from 'react-native';

import { layoutStyles, modalStyles } from '@/core/theme';

/** The contact details that must go from a text. */
export const FoundDetails = ({ title, found }: { title: string; found: string[] }) =>
  found.length > 0 && (
    <View style={modalStyles.modalDivisionGapHalf}>
      <Text style={modalStyles.ModalInfoTxt}>{title}</Text>
      {found.map((item, place) => (
        <Text key={place} style={[modalStyles.ModalWarningLinkTxt, layoutStyles.textCenter]}>
          {`'${item}'`}
        </Text>
      ))}
    </View>
  );
