/** The rupees of a deposit's amount, however it is written; undefined for what is no amount. */
export function wholeRupees(amount: number | string | undefined): number | undefined {
  const rupees = Number.parseInt(String(amount), 10);
  return rupees >= 0 ? rupees : undefined;
}
