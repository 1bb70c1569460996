/** The address up to its first "?". */
export function removeQueryParams<Address>(address: Address): Address | string {
  if (typeof address === 'string') return address.split('?')[0];
  console.log('Invalid URL', address);
  return address;
}
