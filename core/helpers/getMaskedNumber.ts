interface Masking {
  showOnlyLast?: number;
  /** Stands for all that is hidden; without it each character is a star. */
  mask?: string;
}

/** "******4321", or "xxxx4321" with that mask; nothing where no number is known. */
export function getMaskedNumber(
  number: string | number | undefined,
  { showOnlyLast = 4, mask }: Masking = {},
): string {
  const text = String(number ?? '');
  const hidden = Math.max(text.length - showOnlyLast, 0);
  return text && (mask ?? '*'.repeat(hidden)) + text.slice(hidden);
}
