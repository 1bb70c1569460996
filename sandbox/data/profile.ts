import type { BankAccount, SellerPricing } from '../../src/core/records';
import type { Ago } from '../clock';

type Owned<Row> = Row & { id: number; seller_id: number };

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
