/** All files of an order by kind. */
export function OrderAttachments() {
  return null;
}
