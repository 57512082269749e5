export interface CardNumberFormat {
  masked?: boolean;
  /** Number of visible characters at the end of a masked number. */
  showOnlyLast?: number;
  maskingStr?: string;
  /** Text between groups of four characters. */
  separator?: string;
  /**
   * Number of characters to return from the end of the card number, without `separator`. Undefined to return the whole
   * number.
   */
  getOnlyLast?: number;
}

export function formatCardNumber(
  number: string,
  { masked = false, showOnlyLast = 4, maskingStr = '*', separator, getOnlyLast }: CardNumberFormat = {},
): string {
  const hidden = masked ? Math.max(number.length - showOnlyLast, 0) : 0;
  const text = number.slice(0, hidden).replace(/\d/g, () => maskingStr) + number.slice(hidden);
  if (getOnlyLast) return text.slice(-getOnlyLast);
  return separator ? (text.match(/.{1,4}/g) ?? []).join(separator) : text;
}
