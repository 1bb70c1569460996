/*
 * Styles dialogs in two forms, a centred card with a shadow and a white view that fills the
 * screen, along with their titles, labels and gaps. The four title styles differ in font, size and
 * colour, and share their alignment and spacing through `title`.
 */
import { StyleSheet } from 'react-native';

import { centred, row, shadow } from './boxes';
import { colors } from './colors';
import { text } from './text';

/**
 * Margins don't collapse in React Native, so these 20 points add to those of whatever stands next
 * to the title.
 */
const title = { textAlign: 'center', marginVertical: 20 } as const;

/**
 * The card's margin comes on top of its 90%: in a parent 400 wide it takes 360 plus 10 on each
 * side, 380 in all.
 */
export const modalStyles = StyleSheet.create({
  centeredView: { flex: 1, ...centred },
  modalView: {
    width: '90%',
    backgroundColor: colors.white,
    borderRadius: 5,
    paddingVertical: 30,
    paddingHorizontal: 25,
    margin: 10,
    ...shadow(colors.black, 0.25, 4, 5),
  },
  fullViewModal: { flex: 1, backgroundColor: colors.white },
  fullViewModalSpacing: { paddingHorizontal: 20, paddingBottom: 60 },
  // In a line of its own: what scrolls ends below it.
  modalCloseBtn: { ...centred, alignSelf: 'flex-end', width: 50, height: 44 },
  modalPrimaryTitleTxt: { ...text('headingBold', 'headingTwo', 'primary'), ...title },
  modalSecondaryTitleTxt: { ...text('headingBold', 'headingThree', 'black'), ...title },
  modalTernaryTitleTxt: { ...text('bodyMedium', 'headingThree', 'fontColorTwo'), ...title },
  modalQuadrantTitleTxt: { ...text('bodyMedium', 'paraSizeOne', 'fontColorTwo'), ...title },
  ModalInfoTxt: { ...text('bodyRegular', 'paraSizeTwo', 'fontColorOne'), textAlign: 'center' },
  modalLabelTxt: text('bodySemiBold', 'paraSizeTwo', 'secondaryBlack'),
  modalLabelValueTxt: text('bodyRegular', 'paraSizeTwo', 'fontColorOne'),
  modalTxtLinkWrapTxt: text('bodyRegular', 'paraSizeTwo', 'fontColorOne'),
  ModalWarningLinkTxt: text('bodySemiBold', 'paraSizeTwo', 'fontColorOne'),
  ModalSkipTxt: text('bodyRegular', 'paraSizeThree', 'fontColorOne'),
  modalDivisionGap: { marginVertical: 15 },
  modalDivisionGapHalf: { marginVertical: 7.5 },
  modalImgContainer: { ...row, justifyContent: 'center' },
});
