import { returnFormattedAmount } from '@/core/helpers';
import type { SellerDetails, SellerPricing } from '@/core/records';
import { CategoryId } from '@/domain/categories';

const SHOWN = 12;
const A_PAGE = 4;

/** Clients see the first ones only. */
export const previewed = <Picture>(pictures: Picture[]) => pictures.slice(0, SHOWN);

/** A page holds four pictures; what is left over shows only where there is nothing else. */
export function pagesOf<Picture>(pictures: Picture[]) {
  const shown = previewed(pictures);
  const full = Math.floor(shown.length / A_PAGE);
  return Array.from({ length: Math.max(1, full) }, (_, page) =>
    shown.slice(page * A_PAGE, (page + 1) * A_PAGE),
  );
}

type Home = Pick<SellerDetails, 'local_city_name' | 'country_name'>;

/** Some cities are countries, too. */
export function locationOf({ local_city_name: city, country_name: country }: Home) {
  if (!city) return undefined;
  return city === country || !country ? city : `${city}, ${country}`;
}

export function priceLine(
  { currency_sign, threshold_amount }: Pick<SellerDetails, 'currency_sign' | 'threshold_amount'>,
  prices: SellerPricing[],
  category: number,
) {
  const row = prices.find(({ category_id }) => category_id === category);
  const amount = row
    ? row.price
    : category === CategoryId.mural && Number(threshold_amount) && threshold_amount;
  return amount ? `Pricing Starts at ${currency_sign ?? ''}${returnFormattedAmount(amount)}` : undefined;
}
