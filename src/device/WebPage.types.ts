export interface WebPageProps {
  link: string;
  spinnerColor: string;
  /** Each address that the page comes to, once, in order. */
  onAddress?: (url: string) => void;
  /** The page's process has ended; only a new page view helps. */
  onProcessGone?: () => void;
}
