function grouped(digits: string) {
  const first = digits.length % 3;
  return (digits.slice(0, first) + digits.slice(first).replace(/.../g, ',$&')).replace(/^,/, '');
}

/** 3000 gives "3,000". Only the digits before the decimal point are grouped; text around them stays. */
export function returnFormattedAmount(amount: number | string): string;
export function returnFormattedAmount(amount: number | string | null | undefined): string | undefined;
export function returnFormattedAmount(amount: number | string | null | undefined) {
  if (amount === null || amount === undefined) return undefined;
  return String(amount).replace(/(\d+)((?:\.\d+)*)|\.\d+/g, (all, whole?: string, rest?: string) =>
    whole ? grouped(whole) + rest : all,
  );
}
