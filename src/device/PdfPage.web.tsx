import type { PdfPageProps } from './PdfPage.types';

export type { PdfPageProps };

export function PdfPage({ link }: PdfPageProps) {
  return <iframe src={link} title="Document" style={{ flex: 1, border: 0, alignSelf: 'stretch' }} />;
}
