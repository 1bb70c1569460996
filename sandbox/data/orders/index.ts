/*
 * Hands each group of order seeds to the account it belongs to, and addOrder writes the rows into
 * the shared data. The accounts must be in data beforehand, as they are looked up by email. Ids
 * are drawn as the groups run, so moving or adding one renumbers later rows.
 */
import { accountByEmail } from '../accounts';

import { addOrder } from './addOrder';
import { archived } from './archived';
import { addBusyOrders } from './busy';
import { leads } from './leads';
import { older } from './older';
import { applications, drawings, photographs, sample, sculptures } from './others';
import { quiet } from './quiet';
import type { Growing } from './seed';
import { works } from './works';

export function addOrders(growing: Growing) {
  // The exclamation mark only quiets the type check, so each name used below needs an account with
  // that email.
  const account = (name: string) => accountByEmail(growing.data, `${name}@quellary.test`)!;
  const own = [...leads(growing), ...works(growing), ...archived(), ...older()];
  for (const seed of own) addOrder(growing, account('muralist'), seed);
  for (const seed of photographs(growing)) addOrder(growing, account('photographer'), seed);
  for (const seed of drawings()) addOrder(growing, account('illustrator'), seed);
  for (const seed of sculptures()) addOrder(growing, account('sculptor'), seed);
  for (const seed of applications()) addOrder(growing, account('rejected'), seed);
  for (const seed of sample()) addOrder(growing, account('newcomer'), seed);
  for (const seed of quiet(growing)) addOrder(growing, account('quiet'), seed);
  addBusyOrders(growing, account('busy'));
}
