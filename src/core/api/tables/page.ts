/** Counted from 1. */
export interface Page {
  page: number;
  limit: number;
}
