import { RenderHTMLConfigProvider, RenderHTMLSource, TRenderEngineProvider } from '@native-html/render';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { buttonStyles, colors, fonts } from '@/core/theme';

import { openLink } from './links';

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
  img: { marginBottom: 10 },
} as const;

const classes = {
  'google-meet-conferencing-btn': { ...buttonStyles.customMeetBtn, textDecorationLine: 'none' },
  'p-s-txt': { color: '#00000099', fontSize: fonts.paraSizeFive, lineHeight: fonts.lineHeightParaSizeFour },
} as const;

const renderers = { a: { onPress: (_: unknown, href: string) => openLink(href) } };
const text = { selectable: true };

/** What a message may hold beside words and pictures: nothing that runs, nothing that loads by itself. */
const ignored = ['audio', 'video', 'iframe', 'object', 'embed', 'form', 'input', 'button', 'svg'] as const;

/** Around the whole list: what reads the markup is costly to set up. */
export const HtmlReader = ({ children }: { children: ReactNode }) => (
  <TRenderEngineProvider
    baseStyle={base}
    tagsStyles={tags}
    classesStyles={classes}
    systemFonts={Object.values(fonts).filter((font) => typeof font === 'string')}
    ignoredDomTags={[...ignored]}
  >
    <RenderHTMLConfigProvider renderersProps={renderers} defaultTextProps={text}>
      {children}
    </RenderHTMLConfigProvider>
  </TRenderEngineProvider>
);

/** A message with markup of its own. */
export function HtmlBody({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return <RenderHTMLSource source={{ html }} contentWidth={width * 0.8} />;
}
