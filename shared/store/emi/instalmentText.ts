import { getMoney } from '../../../ui/money/getMoney';
import { unitLabel } from '../../emi/tenures';
import type { InstalmentOption } from './storeEmi';

/** Formats the tenure: "6 m". */
export const tenureOf = ({ tenure, tenureUnit }: InstalmentOption): string =>
  `${tenure} ${unitLabel(tenureUnit)}`;

/** Formats the EMI: "₹ 2,120 x 6 m". */
export const instalmentText = (option: InstalmentOption): string =>
  `${getMoney(option.instalmentAmount, true)} x ${tenureOf(option)}`;
