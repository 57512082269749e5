/** Whole seconds until an offer ends; 0 for what is over or no time. */
export function getExpiryTime(expiry: string | number | null | undefined): number {
  const seconds = Math.floor((new Date(expiry ?? Number.NaN).getTime() - Date.now()) / 1000);
  return Number.isFinite(seconds) ? Math.max(seconds, 0) : 0;
}
