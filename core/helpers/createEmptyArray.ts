/** [0, 1, 2, …], for rows that have no data yet. */
export function createEmptyArray(length: number): number[] {
  return Array.from({ length }, (_, index) => index);
}
