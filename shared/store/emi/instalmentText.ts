import { getMoney } from '../../../ui/money/getMoney';
import { unitLabel } from '../../emi/tenures';
import type { InstalmentOption } from './storeEmi';

/** Formats the tenure of an EMI plan: "6 m". */
export const tenureOf = ({ tenure, tenureUnit }: InstalmentOption): string =>
  `${tenure} ${unitLabel(tenureUnit)}`;

/** Formats an EMI plan: "₹ 2,120 x 6 m". */
export const instalmentText = (option: InstalmentOption): string =>
  `${getMoney(option.instalmentAmount, true)} x ${tenureOf(option)}`;
