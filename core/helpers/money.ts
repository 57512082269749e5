/** Groups whole digits the Indian way: "1234567" → "12,34,567". */
export function groupIndian(wholeDigits: string): string {
  return wholeDigits.replace(/\B(?=(\d\d)*\d{3}$)/g, ',');
}

/** The whole rupees of an amount, grouped; the caller puts "₹ " before it. Empty for what is no number. */
export function changeToIndianCommaCurrency(value: number | string): string {
  const whole = Math.trunc(Number(value));
  return Number.isFinite(whole) ? groupIndian(String(whole)) : '';
}

/**
 * What an amount field shows while somebody types: "₹ 1,00,000". Only whole rupees; tells when they are
 * more than `maxValue`.
 */
export function handleAmountWithCommasAndCurrency(
  typedText: string,
  maxValue: number,
  onExceed?: () => void,
): string {
  const [rupees] = typedText.split('.');
  const digits = rupees.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
  if (Number(digits) > maxValue) onExceed?.();
  return digits && `₹ ${groupIndian(digits)}`;
}
