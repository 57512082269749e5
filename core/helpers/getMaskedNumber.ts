/** "******4321" */
export function getMaskedNumber(number: string | number, { showOnlyLast }: { showOnlyLast: number }): string {
  const text = String(number);
  const hidden = Math.max(text.length - showOnlyLast, 0);
  return '*'.repeat(hidden) + text.slice(hidden);
}
