import { open } from '@/core/navigation';
import type { Offer } from '@/core/records';
import { attachDocument } from '@/screens/openOrder';
import { documentName } from '@/screens/payments';

/** Ends the links of attached papers, letter for letter: whoever shows them takes exactly this off. */
const MARKER = '?v=${Date.now()}';

/** Does nothing, and says so, for a paper that the server hasn't made yet. */
export function viewOffer({ invoice_url }: Offer) {
  if (invoice_url) open('PdfScreen', { link: `${invoice_url}?v=${Date.now()}` });
  return Boolean(invoice_url);
}

/** Puts a paper of the offer beside what the seller writes in the chat. */
export function attachOffer(offer: Offer, paper: 'quote' | 'invoice') {
  const address = offer[`${paper}_url`];
  if (address) attachDocument(address + MARKER, documentName(offer));
  return Boolean(address);
}
