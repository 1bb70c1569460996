/*
 * Checks how the order list is grouped, sorted, searched and refreshed, and how a group asked for
 * by its label is found. The groups and their counts are tested on one shared set of orders, and
 * mostly just the ids are compared, so the order of the rows counts too.
 */
import type { OrderStatusListItem, OrderSummary } from '@/core/records';

import { choicesOf, groupAskedFor, ordersIn, renewed, searchOrders, unreadFirst } from './rules';

const order = (order_id: number, fields: Partial<OrderSummary> = {}): OrderSummary => ({
  order_id,
  user_id: 1,
  order_status: 1,
  job_id: null,
  total_conversation: 1,
  is_read: 0,
  ...fields,
});
const idsOf = (orders: OrderSummary[]) => orders.map(({ order_id }) => order_id);

const statuses: OrderStatusListItem[] = [
  { order_status_id: 1, order_status: 'New' },
  { order_status_id: 3, order_status: 'Quoted' },
  { order_status_id: 5, order_status: 'Inactive' },
  { order_status_id: 6, order_status: 'Completed by Admin', status_type: 'admin' },
  { order_status_id: 7, order_status: 'Completed' },
];

/**
 * A job applied for, with no conversation yet.
 */
const application = { job_id: 7, total_conversation: 0 };
const orders = [
  order(1, application),
  order(2, { ...application, type_of_order: 'send_message' }),
  order(3, { ...application, total_conversation: 2, order_status: 5 }),
  order(4, { order_status: 6 }),
  order(5, { order_status: 7 }),
  order(6, { order_status: 8 }),
  order(7, { order_status: 4 }),
];

// Order 1, an application without a conversation, is left out of "All" but found under "Jobs",
// "Leads" and its status. Order 2 has no conversation either, but its type keeps it in "All".
// Group 7 takes in status 6 as well, and group 5 takes in status 8, which has no entry in the
// list.
test.each([
  ['All' as const, [2, 3, 4, 5, 6, 7]],
  ['Jobs' as const, [1]],
  ['Leads' as const, [1, 2, 7]],
  [1, [1, 2]],
  [5, [3, 6]],
  [7, [4, 5]],
  [6, [4]],
])('the group %p holds the orders %p', (key, ids) => {
  expect(idsOf(ordersIn(orders, key))).toEqual(ids);
});

// A null `is_read` counts as unread, so 4 follows 2 at the top.
test('unread conversations come first; both halves keep their order', () => {
  const rows = [order(1), order(2, { is_read: 3 }), order(3, { is_read: 0 }), order(4, { is_read: null })];
  expect(idsOf(unreadFirst(rows))).toEqual([2, 4, 1, 3]);
});

// Surnames are searched by their initial only, so "weiss" finds nothing. Digits match anywhere in
// the number: "12" is in 1201 and 312. Signs are taken literally; as a pattern, "a." would find
// Hannah, too.
test.each([
  ['hannah w', [1201]],
  ['W 12', [1201]],
  ['12', [1201, 312]],
  ['rosa  3', [312]],
  ['Rosa 312 ', [312]],
  ['#1201', [1201]],
  ['hannah 1201', [1201]],
  ['a.', [77]],
  ['(', []],
  ['weiss', []],
])('a search for "%s" finds %p', (text, ids) => {
  const rows = [
    order(1201, { user_first: 'Hannah', user_last: ' weiss' }),
    order(312, { user_first: 'Rosa', user_last: null }),
    order(77, { user_first: 'A.J.', user_last: 'Lee' }),
  ];
  expect(idsOf(searchOrders(rows, text))).toEqual(ids);
});

// Order 2 is replaced by its current record, order 9 is kept though the list no longer has it, and
// order 1 isn't added.
test('what a search found stays, as it is now', () => {
  const found = [order(2, { is_read: 1 }), order(9)];
  expect(renewed(found, [order(1), order(2)])).toEqual([order(2), order(9)]);
});

describe('the choice of groups', () => {
  const labels = (role: number | null, rows = orders) =>
    choicesOf(statuses, rows, role).map(({ label }) => label);

  // "New" counts orders 1 and 2, the first being an application. "Completed" counts 4 and 5, as
  // the status set by the admin has no entry of its own.
  test('counts the orders of each status but the inactive ones, job applications included', () => {
    expect(labels(null)).toEqual([
      'All',
      'Active Leads',
      'Jobs Applied',
      'New  (2)',
      'Quoted  (0)',
      'Inactive  ',
      'Completed  (2)',
      'Archived Leads',
    ]);
  });

  // Order 1 is the one application in "Jobs", so leaving it out empties that group.
  test('offers a rejected artist the jobs applied for only if there are any', () => {
    expect(labels(1)).toContain('Jobs Applied');
    expect(labels(1, orders.slice(1))).not.toContain('Jobs Applied');
    expect(labels(null, orders.slice(1))).toContain('Jobs Applied');
  });
});

// The label decides where statuses are loaded, hence key 9 from the entry put first. With an empty
// list, known labels still lead to fixed keys: 7 for "Completed", 3 for "Quoted".
test('the dashboard asks by label, and is understood before the labels are there', () => {
  const relabelled = [{ order_status_id: 9, order_status: 'Completed' }, ...statuses];
  expect(groupAskedFor('Completed', relabelled)).toEqual({ key: 9, heading: 'Completed' });
  expect(groupAskedFor('Completed', [])).toEqual({ key: 7, heading: 'Completed' });
  expect(groupAskedFor('Quoted', [])).toEqual({ key: 3, heading: 'Quoted' });
  expect(groupAskedFor('AllActiveLeads', statuses).key).toBe('Leads');
});
