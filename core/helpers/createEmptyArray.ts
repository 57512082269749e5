/** Returns [0, 1, 2, …], for example for placeholder rows while data is loading. */
export function createEmptyArray(length: number): number[] {
  return Array.from({ length }, (_, index) => index);
}
