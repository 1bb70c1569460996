import { convertCurrency } from '@/core/helpers';
import type { SellerDetails, Transaction } from '@/core/records';

import { addsGst } from './gst';
import { money, total, type Money } from './money';

/** Ten percent on top of the price. */
const WITH_GST = 1.1;

type Seller = Pick<SellerDetails, 'currency' | 'country_id'>;

async function worthTo(seller: Seller, { amount, currency, is_seller_gst_register: gst }: Transaction) {
  const value = money(await convertCurrency(Number(money(amount)), currency, seller.currency));
  const holdsGst = addsGst(seller) && gst === 1;
  return holdsGst ? value.div(WITH_GST) : value;
}

/**
 * What the payments come to in the seller's own currency, without the GST that an Australian seller passes on.
 * Fails when one of them can't be converted.
 */
export async function earningsOf(payments: Transaction[], seller: Seller): Promise<Money> {
  return total(await Promise.all(payments.map((payment) => worthTo(seller, payment))));
}
