/*
 * Styles what a screen shows when it has nothing to list: a centred wrapper that fills the free
 * height and grows with its content, titles and an explanation.
 */
import { StyleSheet } from 'react-native';

import { centred } from './boxes';
import { colors } from './colors';
import { fonts } from './fonts';
import { text } from './text';

/**
 * Belongs either to the text itself or to a wrapper around it: `noDataFoundInfotxtJobs` has no
 * spacing and relies on `noDataFoundInfotxtJobsWrap`.
 */
const infoSpace = { paddingHorizontal: '5%', marginTop: 10, marginBottom: 20 } as const;

export const noDataStyles = StyleSheet.create({
  noDataFoundwrapper: {
    ...centred,
    flexGrow: 1,
    backgroundColor: colors.white,
    paddingHorizontal: '5%',
  },
  noDataFoundTitleTxt: {
    ...text('headingBold', 'headingOne', 'primary'),
    textAlign: 'center',
    marginVertical: 10,
  },
  noDataFoundSecondaryTitleTxt: {
    ...text('headingBold', 'headingTwo', 'secondaryBlack'),
    textAlign: 'center',
    marginHorizontal: '5%',
    marginTop: 20,
  },
  noDataFoundInfotxt: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeTwo,
    color: colors.fontColorTwo,
    textAlign: 'center',
    ...infoSpace,
  },
  noDataFoundInfotxtJobsWrap: infoSpace,
  noDataFoundInfotxtJobs: { ...text('bodyRegular', 'paraSizeTwo', 'fontColorTwo'), textAlign: 'center' },
});
