import { screens } from './screens';

const PICTURES = ['jpg', 'jpeg', 'png', 'webp', 'heic'];

/** Opens the receipt of a payment. */
export function openPaymentFile(link: string) {
  const kind = link.slice(link.lastIndexOf('.') + 1);
  if (kind === 'pdf') screens.pdf!(link);
  else if (PICTURES.includes(kind)) screens.picture!(link);
  else screens.documents!(link);
}
