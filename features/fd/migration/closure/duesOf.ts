import type { MigrationBalance } from './MigrationApi';

/** In whole paise, since sums of fractions drift. */
export const sumOf = (...rupees: readonly (number | undefined)[]): number =>
  rupees.reduce<number>((sum, each) => sum + Math.round((each ?? 0) * 100), 0) / 100;

/** All that is owed on the old card. Undefined where a part of it isn't known. */
export const duesOf = ({ outstanding, emiOutstanding }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumOf(outstanding, emiOutstanding);
