import type { Data } from './data';
import { accountByEmail } from './data/accounts';
import { serviceData } from './data/serviceData';

/** A seller's record and service data as one: no name stands in both. */
export function readSeller(data: Data, email: string) {
  const account = accountByEmail(data, email);
  if (!account) return undefined;
  const { sellerInfo: _, ...service } = serviceData(data, account);
  return { ...account.record, ...service, suspended: account.suspended, payout: account.payout };
}

export function writeSeller(data: Data, email: string, changes: Record<string, unknown>) {
  const account = accountByEmail(data, email);
  if (!account) return undefined;
  const known = serviceData(data, account);
  for (const [name, value] of Object.entries(changes)) {
    if (name === 'suspended') account.suspended = Boolean(value);
    else if (name === 'payout') Object.assign(account.payout, value);
    else Object.assign(name in known ? account.service : account.record, { [name]: value });
  }
  return readSeller(data, email);
}
