export interface CardNumberFormat {
  masked?: boolean;
  /** How many characters at the end stay readable. */
  showOnlyLast?: number;
  maskingStr?: string;
  /** Stands between groups of four. */
  separator?: string;
  /** Returns nothing but the last characters, without a separator. */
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
