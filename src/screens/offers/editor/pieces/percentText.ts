/** A share that was worked out has many digits; one that was picked has at most three. */
export function percentText(percent: number) {
  if (percent === 0) return '0';
  return `${String(percent).length > 3 ? percent.toFixed(2) : percent}%`;
}
