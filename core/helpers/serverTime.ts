/**
 * Difference between the backend's clock and the phone's clock, in milliseconds. Positive if the backend's clock is
 * ahead.
 */
let clockDifference = 0;

/**
 * Tolerance for clock differences, in milliseconds. Smaller differences can't be measured, because the backend's time
 * is rounded to seconds.
 */
const TOLERANCE_MS = 2000;

/**
 * Returns the current time by the backend's clock. Use this function instead of `Date.now()` to compare with times from
 * the backend or a bank, because the phone's clock may be wrong.
 */
export const serverTime = (): number => Date.now() + clockDifference;

/** Converts a backend time to the phone's clock, for example to schedule a notification on the phone. */
export const toDeviceTime = (moment: number): number => moment - clockDifference;

/**
 * Updates the clock difference from the time in a response of the backend. Does nothing if the response has no time.
 */
export function setServerTime(named: string | null, sentAt: number, arrivedAt = Date.now()): void {
  const time = Date.parse(named ?? '');
  if (Number.isNaN(time)) return;
  const fits = (difference: number) =>
    time >= sentAt + difference - TOLERANCE_MS && time <= arrivedAt + difference + TOLERANCE_MS;
  // Keeps the current clock difference if the response's time fits it. A new difference would be less exact if the
  // response was slow.
  clockDifference = [clockDifference, 0].find(fits) ?? time - (sentAt + arrivedAt) / 2;
}
