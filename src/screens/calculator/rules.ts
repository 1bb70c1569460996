import { textOf } from '@/core/helpers/textOf';
import type { OrderDetails, SellerDetails } from '@/core/records';
import { checkCommissionSlabs, hasSlabs } from '@/domain/commissionSlabs';
import { figuresOf, type Figures } from '@/domain/figures';
import { money, readAmount, toCents, typedSize, type Money } from '@/domain/money';

/** How many metres a size is. Centimetres are divided: 0.01 has no exact floating point. */
const inMetres = {
  m: (size: number) => size,
  ft: (size: number) => size * 0.3048,
  cm: (size: number) => size / 100,
  in: (size: number) => size * 0.0254,
};
const PER_SQUARE_METRE = { metre: 1, feet: 10.7639, cm: 10_000, inch: 1550 };

export interface Answers {
  /** As typed: what it means depends on the unit. */
  height: string;
  width: string;
  unit: keyof typeof inMetres;
  /** How much of the area will be painted, in percent. */
  coverageArea: number;
  /** The square that the seller's price is for. */
  pricingBasis: keyof typeof PER_SQUARE_METRE;
  basisPrice: string;
  /** Of the figures. The price itself is in the seller's own. */
  currency: string;
}

export const ownCurrency = (seller: SellerDetails | undefined) => seller?.currency || 'AUD';

export const ownSign = (seller: SellerDetails | undefined) => seller?.currency_sign || ownCurrency(seller);

const isUnit = (unit: string): unit is Answers['unit'] => unit in inMetres;

export function answersOf(seller: SellerDetails | undefined, order: OrderDetails | undefined): Answers {
  const unit = order?.job_unit ?? '';
  return {
    height: textOf(order?.job_height),
    width: textOf(order?.job_width),
    unit: isUnit(unit) ? unit : 'm',
    coverageArea: 100,
    pricingBasis: 'metre',
    basisPrice: textOf(seller?.price_per_sqrm),
    currency: ownCurrency(seller),
  };
}

const LONGEST_SIZE = 10;

/** A size that can be worked with, or null. */
function readSize(typed: string, unit: string) {
  const size = typed.length > LONGEST_SIZE ? null : readAmount(typedSize(typed, unit));
  return size?.gte(0) ? size : null;
}

export const hasSizes = ({ height, width, unit }: Answers) =>
  [width, height].every((size) => readSize(size, unit));

export const isComplete = (answers: Answers) => hasSizes(answers) && money(answers.basisPrice).gt(0);

/** Sizes are measured, not counted: floating point does for them. */
const rounded = (value: number) => Number(value.toFixed(2));

/** In square metres. */
export function paintedArea({ height, width, unit, coverageArea }: Answers) {
  const [high, wide] = [height, width].map((size) => inMetres[unit](Number(readSize(size, unit))));
  return rounded((rounded(high * wide) * coverageArea) / 100);
}

export const pricePerSquareMetre = ({ basisPrice, pricingBasis }: Answers) =>
  toCents(money(basisPrice).times(PER_SQUARE_METRE[pricingBasis]));

const commissionCalculator = (total: Money, currency: string) =>
  hasSlabs(currency) ? checkCommissionSlabs(Number(total), currency) : 20;

/** `rate` is what the seller's own currency is worth in the chosen one. */
export function getPriceValue(answers: Answers, rate: number): Figures {
  const total = pricePerSquareMetre(answers).times(paintedArea(answers)).times(rate);
  return figuresOf(total, commissionCalculator(total, answers.currency));
}
