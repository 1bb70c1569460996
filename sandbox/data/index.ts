import { accounts, type Account } from './accounts';

export interface Data {
  accounts: Account[];
}

/** The marketplace as it stands at each start. */
export function createData(now: Date): Data {
  return { accounts: accounts(now) };
}
