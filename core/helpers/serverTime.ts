/** How far the backend's clock is ahead of the phone's, which may be wrong. In milliseconds, as all here. */
let ahead = 0;

/** By less nobody knows: answers name whole seconds, and clocks are never quite the same. */
const TOLERANCE = 2000;

/** What the backend's clock shows. Whatever is compared with a time of the backend or of a bank goes by it. */
export const serverTime = (): number => Date.now() + ahead;

/** What the phone's clock shows by then, for what the phone does by itself. */
export const toDeviceTime = (moment: number): number => moment - ahead;

/** Sets it by the time that an answer of the backend names. Without one it stays as it is. */
export function setServerTime(named: string | null, sentAt: number, arrivedAt = Date.now()): void {
  const time = Date.parse(named ?? '');
  if (Number.isNaN(time)) return;
  const fits = (difference: number) =>
    time >= sentAt + difference - TOLERANCE && time <= arrivedAt + difference + TOLERANCE;
  // What fits stays: a slow answer says less than the quick one before it.
  ahead = [ahead, 0].find(fits) ?? time - (sentAt + arrivedAt) / 2;
}
