interface Masking {
  showOnlyLast?: number;
  /** Text that replaces all hidden characters. By default, each hidden character becomes "*". */
  mask?: string;
}

/**
 * Masks a card or account number: "******4321", or "xxxx4321" with the mask "xxxx". Returns an empty string if the
 * number is missing.
 */
export function getMaskedNumber(
  number: string | number | undefined,
  { showOnlyLast = 4, mask }: Masking = {},
): string {
  const text = String(number ?? '');
  const hidden = Math.max(text.length - showOnlyLast, 0);
  return text && (mask ?? '*'.repeat(hidden)) + text.slice(hidden);
}
