/*
 * Provides the rows that belong to sellers but are kept apart from their own record: prices, bank
 * accounts and a log of visibility. Prices start from one plain row per category, and the packages
 * of seller 108 are that same row with some fields replaced. The log has its newest entry first:
 * hidden 110 days ago, visible again 90 days ago.
 */
import type { BankAccount, SellerPricing } from '../../src/core/records';
import type { Ago } from '../clock';

/**
 * Adds the row's own id and its seller to a record type, so that rows of many sellers can share
 * one table.
 */
type Owned<Row> = Row & { id: number; seller_id: number };

/**
 * Without a title or subcategory, the price stands for the category as a whole. Packages start
 * from this row with a price of 0, which remains where none is given, as for the faces at a party.
 */
const minimum = (
  id: number,
  seller_id: number,
  category_id: number,
  price: number,
): Owned<SellerPricing> => ({
  id,
  seller_id,
  category_id,
  sub_category_id: null,
  title: null,
  price,
  status: 'active',
  is_deleted: 0,
});

/**
 * Position sets both id and price: the first category gets 610 and 100, the nineteenth 628 and
 * 280. The packages begin at 631, so the list has room for 21 categories before ids collide.
 */
const categoriesWithPrices = [1, 32, 35, 37, 40, 41, 42, 43, 44, 46, 47, 48, 49, 50, 51, 52, 53, 54, 56];

/** Packages and listings of the artist who does everything. */
const offered = (id: number, category_id: number, row: Partial<SellerPricing>): Owned<SellerPricing> => ({
  ...minimum(id, 108, category_id, 0),
  ...row,
});

/** What sellers filled in beside their record, and when they could be seen. */
export const profileTables = (ago: Ago) => ({
  pricing: [
    minimum(601, 101, 1, 500),
    minimum(602, 101, 32, 200),
    minimum(603, 102, 47, 350),
    minimum(604, 106, 1, 400),
    minimum(605, 101, 40, 150),
    minimum(606, 106, 37, 250),
    minimum(607, 106, 43, 150),
    ...categoriesWithPrices.map((category, index) => minimum(610 + index, 108, category, 100 + 10 * index)),
    offered(631, 48, { sub_category_id: 26, title: 'Hair Up', price: 90 }),
    offered(632, 48, { sub_category_id: 27, title: 'Makeup Only', price: 250 }),
    offered(633, 49, {
      sub_category_id: 55,
      title: 'Full body, two colours',
      tagline: 'For shoots and stages',
      description: 'Water-based paint, about three hours. A second artist can come along for groups.',
      price: 480,
    }),
    offered(634, 49, { sub_category_id: 57, title: 'Faces at a party', tagline: 'Ten children an hour' }),
    offered(635, 41, {
      title: 'Paint your street',
      tagline: 'A day with brushes and neighbours',
      description: 'We design a small wall together in the morning and paint it in the afternoon.',
      attendees_will_get: 'Paint, brushes and lunch',
      attendees_should_bring: 'Old clothes',
      price: 1200,
    }),
  ],
  banks: [
    {
      id: 651,
      seller_id: 101,
      account_holder_name: 'Mara Lindqvist',
      account_number: '12345678',
      bank_name: 'Sandbox Bank',
      bank_code: '063000',
    },
  ] as Owned<BankAccount>[],
  logs: [
    { id: 691, seller_id: 101, action: 'profile visible', created_date: ago(90) },
    { id: 692, seller_id: 101, action: 'profile hidden', created_date: ago(110) },
  ],
});
