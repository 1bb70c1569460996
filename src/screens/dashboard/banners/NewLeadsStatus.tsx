/** In the header: whether new leads reach the seller. */
export function NewLeadsStatus() {
  return null;
}
