import { sumOf } from '../../../../shared/emi/amounts';
import type { MigrationBalance } from './MigrationApi';

/** All that is owed on the old card. Undefined where it isn't known. */
export const duesOf = ({ outstanding, emiOutstanding = 0 }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumOf(outstanding, emiOutstanding);
