/** Cuts the digits from the number's own text: a sum with powers of ten would lose a hundredth now and then. */
export function cutPercent(percent: number, fractionDigits: number): string {
  const text = String(percent);
  // So close to 0 that it is written with an exponent.
  const [whole, fraction = ''] = (text.includes('e') ? '0' : text).split('.');
  return `${whole}.${fraction.slice(0, fractionDigits).padEnd(fractionDigits, '0')}%`;
}
