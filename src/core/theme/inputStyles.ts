/*
 * Styles form fields, with `frame` as the common border and fill. `line`, `area` and `picker`
 * build on it for one-line inputs, longer texts and pickers, and the disabled variants lay greyed
 * colours over them.
 */
import { Platform, StyleSheet } from 'react-native';

import { row } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { inputText, text } from './text';

const frame = {
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.primary,
  borderRadius: 5,
};

/**
 * Takes its type from `inputText`, which sets no line height, so that the text stays in the
 * middle.
 */
const line = {
  ...frame,
  ...inputText('paraSizeTwo', 'black'),
  minHeight: 55,
  paddingVertical: 10,
  paddingHorizontal: 15,
};

/**
 * Off Android the box is between 70 and 100 high; on Android it has no minimum. Text beyond 100
 * scrolls inside. `textAlignVertical` matters on Android, where a multiline input would otherwise
 * centre its text.
 */
const area = {
  ...frame,
  ...inputText('paraSizeTwo', 'black'),
  padding: 15,
  textAlignVertical: 'top',
  // Android grows an input with its text by itself.
  minHeight: Platform.OS === 'android' ? undefined : 70,
  maxHeight: 100,
} as const;

/**
 * Must be spread after the base style, or the white fill and black text would win. It changes only
 * the looks; the input itself must still be made uneditable.
 */
const disabled = { backgroundColor: colors.bgQuinary, color: colors.bgSecondary };

const picker = { ...frame, minHeight: 60, justifyContent: 'center' } as const;

/**
 * `txtIconInput` has no border because `inputIconContainer` draws the frame around icon and input
 * together; its width of 80% leaves a fifth for the icon.
 */
export const inputStyles = StyleSheet.create({
  txtInput: line,
  txtInputDisabled: { ...line, ...disabled },
  txtInputArea: area,
  txtInputAreaDisabled: { ...area, ...disabled },
  txtLabel: { ...text('bodyMedium', 'paraSizeTwo', 'secondaryBlack'), marginTop: 20, marginBottom: 5 },
  txtLabelTitle: text('bodyMedium', 'headingThree', 'secondaryBlack'),
  mandatoryMarkSmall: { color: colors.customRed, fontSize: fonts.paraSizeThree },
  pickerContainer: picker,
  disabledPickerContainer: { ...picker, backgroundColor: colors.bgPrimary },
  inputIconContainer: { ...frame, ...row, minHeight: 55 },
  inputIcon: { ...text('bodySemiBold', 'paraSizeTwo', 'fontColorTwo'), marginHorizontal: 10 },
  txtIconInput: {
    ...inputText('paraSizeTwo', 'black'),
    minHeight: 50,
    width: '80%',
    backgroundColor: colors.white,
  },
  estimatedDateValueWrap: {
    ...row,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 5,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  estimatedDateValueTxt: {
    ...text('bodyRegular', 'paraSizeTwo', 'secondaryBlack'),
    lineHeight: fonts.lineHeightParaSizeOne,
    marginLeft: 10,
  },
  dateValueWrap: {
    ...row,
    borderWidth: 1,
    borderColor: colors.bgSecondary,
    borderRadius: 5,
    padding: 5,
  },
  dateValueTxt: { ...text('bodyMedium', 'paraSizeOne', 'secondaryBlack'), marginLeft: 10 },
  fileNameInputField: {
    ...inputText('paraSizeThree', 'black'),
    minHeight: 30,
    padding: 0,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary,
  },
});
