export { PdfScreen } from './PdfScreen';
