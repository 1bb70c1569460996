export interface PdfPageProps {
  link: string;
  spinnerColor: string;
  onLinkPressed: (url: string) => void;
  onError: (error: unknown) => void;
}
