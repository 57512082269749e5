import { sumRupees } from '../../../../core/helpers/money';
import type { MigrationBalance } from './MigrationApi';

/** All that is owed on the old card. Undefined where it isn't known. */
export const duesOf = ({ outstanding, emiOutstanding = 0 }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumRupees([outstanding, emiOutstanding]);
