import type { Id } from '@/core/api';
import { storage } from '@/device/storage';

import type { KeywordType } from './rules';

const KEY = 'keyWordsMessageShowOrderList';

/** For each kind of tip the orders in which it isn't wanted any more, on this device. */
export type Dismissed = Partial<Record<KeywordType, Id[]>>;

const none: Required<Dismissed> = { call: [], visit: [], contact: [], meeting: [], termsConditon: [] };

export async function readDismissed(): Promise<Dismissed> {
  try {
    return { ...none, ...JSON.parse((await storage.get(KEY)) ?? '{}') };
  } catch {
    return none;
  }
}

export function withDismissed(dismissed: Dismissed, kind: KeywordType, orderId: Id): Dismissed {
  const next = { ...dismissed, [kind]: [...(dismissed[kind] ?? []), orderId] };
  void storage.set(KEY, JSON.stringify(next));
  return next;
}
