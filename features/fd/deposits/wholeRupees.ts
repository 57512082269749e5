/** Returns an amount without its paise, or undefined if the amount is invalid. */
export function wholeRupees(amount: number | string | undefined): number | undefined {
  const rupees = Number.parseInt(String(amount), 10);
  return rupees >= 0 ? rupees : undefined;
}
