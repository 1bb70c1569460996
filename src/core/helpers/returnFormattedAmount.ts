/** 3000 gives "3,000". Only the digits before the decimal point are grouped; text around them stays. */
export function returnFormattedAmount(amount: number | string): string;
export function returnFormattedAmount(amount: number | string | null | undefined): string | undefined;
export function returnFormattedAmount(amount: number | string | null | undefined) {
  if (amount === null || amount === undefined) return undefined;
  return String(amount).replace(
    /(\d*)((?:\.\d+)*)/g,
    (_, whole: string, rest: string) => whole.replace(/\B(?=(\d{3})+$)/g, ',') + rest,
  );
}
