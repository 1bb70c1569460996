import { RenderHTMLConfigProvider, RenderHTMLSource, TRenderEngineProvider } from '@native-html/render';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { openLink } from '@/core/helpers';
import { colors, fonts } from '@/core/theme';

import { MailPicture } from './MailPicture';
import { visitors } from './markup';
import { BUTTON, withButtons } from './messageText';

const base = {
  fontFamily: fonts.bodyRegular,
  fontSize: fonts.paraSizeFour,
  lineHeight: fonts.lineHeightParaSizeFive,
  color: colors.secondaryBlack,
} as const;

const tags = {
  a: { color: colors.blue, textDecorationColor: colors.blue },
  b: { fontFamily: fonts.bodyBold, fontWeight: 'normal' },
  strong: { fontFamily: fonts.bodyBold, fontWeight: 'normal' },
  p: { marginTop: 0, marginBottom: 0 },
  img: { alignSelf: 'flex-start', marginBottom: 10 },
} as const;

const classes = {
  'google-meet-conferencing-btn': {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    color: colors.white,
    textDecorationLine: 'none',
  },
  [BUTTON]: {
    alignSelf: 'flex-start',
    marginVertical: 6,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#1a73e8',
    borderRadius: 4,
    backgroundColor: '#1a73e8',
  },
  'p-s-txt': { color: '#00000099', fontSize: fonts.paraSizeFive, lineHeight: fonts.lineHeightParaSizeFour },
} as const;

const renderers = { img: MailPicture };
const renderersProps = { a: { onPress: (_: unknown, href: string) => openLink(href) } };
const text = { selectable: true };

/** What a message may hold beside words and pictures: nothing that runs, nothing that loads by itself. */
const ignored = ['audio', 'video', 'iframe', 'object', 'embed', 'input', 'button', 'svg'] as const;

/** A message may stress its words, but not dress up as a part of the app. */
const allowed = ['fontWeight', 'fontStyle', 'textDecorationLine', 'textAlign'] as const;

/** Around the whole list: what reads the markup is costly to set up. */
export const HtmlReader = ({ children }: { children: ReactNode }) => (
  <TRenderEngineProvider
    baseStyle={base}
    tagsStyles={tags}
    classesStyles={classes}
    systemFonts={Object.values(fonts).filter((font) => typeof font === 'string')}
    ignoredDomTags={[...ignored]}
    domVisitors={visitors}
    allowedStyles={[...allowed]}
  >
    <RenderHTMLConfigProvider renderers={renderers} renderersProps={renderersProps} defaultTextProps={text}>
      {children}
    </RenderHTMLConfigProvider>
  </TRenderEngineProvider>
);

/** A message with markup of its own. */
export function HtmlBody({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return <RenderHTMLSource source={{ html: withButtons(html) }} contentWidth={width * 0.8} />;
}
