import { StyleSheet } from 'react-native';

import { colors } from './colors';
import { fonts } from './fonts';
import { text } from './text';

const card = { width: '100%', padding: 20, borderRadius: 10, backgroundColor: colors.white } as const;
const line = { ...text('bodyRegular', 'paraSizeThree', 'fontColorTwo'), marginVertical: 8 } as const;

/** What offers, quotes and invoices look like, with the rows of their payments. */
export const invoiceQuoteCardStyles = StyleSheet.create({
  invoiceQuoteViewWrapper: card,
  invoiceQuoteViewWrapperPaid: { ...card, borderWidth: 2, borderColor: colors.green },
  invoiceQuoteViewItem: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 10 },
  /** Where a label and its amount are too long for a line, as in large letters, the amount stands below. */
  invoiceQuoteLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  invoiceQuoteViewTitleID: text('headingBold', 'paraSizeTwo', 'primary'),
  invoiceQuoteAmount: {
    ...text('bodySemiBold', 'headingOne', 'primary'),
    fontSize: 40,
    lineHeight: 43,
    textAlign: 'center',
    marginTop: 20,
  },
  invoiceQuoteAmountInfoTxt: {
    ...text('bodyRegular', 'paraSizeThree', 'blue'),
    textAlign: 'center',
    marginBottom: 20,
  },
  invoiceQuoteListTitle: { ...line, flexShrink: 1 },
  invoiceQuoteListValue: { ...line, flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  currencyTxt: { fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeFour },
  borderBottomUI: { height: 1, backgroundColor: colors.borderDivisionColor, marginVertical: 8 },
});
