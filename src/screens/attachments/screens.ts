import { config } from '@/core/config';
import { open } from '@/core/navigation';
import type { WebViewScreenParams } from '@/core/records';

import { withoutMarker, type Viewer } from './files';

const shown = (fileAs: WebViewScreenParams['fileAs']) => (link: string) =>
  open('WebViewScreen', { link, linkToOpen: link, fileAs });

/** The viewers that are screens of their own. */
export const screens: Partial<Record<Viewer, (link: string) => void>> = {
  pdf: (link) => open('PdfScreen', { link: withoutMarker(link) }),
  documents: (link) =>
    open('WebViewScreen', {
      link: `${config.documentViewerUrl}/gview?url=${encodeURIComponent(link)}&embedded=true`,
      linkToOpen: link,
      isPreview: true,
    }),
  // This viewer takes the address as it is.
  office: (link) =>
    open('WebViewScreen', {
      link: `${config.officeViewerUrl}/op/embed.aspx?src=${link}`,
      linkToOpen: link,
      isPreview: true,
    }),
  text: shown('text'),
  picture: shown('picture'),
  sound: shown('sound'),
  calendar: (link) => open('WebViewScreen', { link, isICS: true }),
};
