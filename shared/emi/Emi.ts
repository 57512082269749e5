import { numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountOrNaN } from './amounts';

/** Monthly instalment that is already on one of the card's bills. */
export interface PostedInstalment {
  instalmentNumber?: number;
  postedDate?: string;
  instalmentAmount: number;
  principalAmt: number;
  interestAmt: number;
  taxAmt: number;
}

/** Purchase or bill that the customer pays in monthly instalments. */
export interface Emi {
  /** "ACTIVE", "FORECLOSED" or "COMPLETED". */
  status: string;
  instalmentAmount: number;
  postedInstalments: number;
  totalInstalments: number;
  /** A string, because the reference number is too long for a JavaScript number and would lose its last digits. */
  loanReferenceNumStr: string;
  tenure: number;
  tenureUnit: string;
  totalPrincipalAmt: number;
  metadata: { category?: string; merchantLogo?: string; merchantName: string };
  /** Date of the last instalment. */
  endDate?: string;
  closureDate?: string;
  postedScheduleDetails: PostedInstalment[];
  [detail: string]: unknown;
}

const postedInstalmentOf = (record: object): PostedInstalment => ({
  instalmentNumber: numberAt('instalmentNumber', record),
  postedDate: stringAt('postedDate', record),
  instalmentAmount: amountOrNaN('instalmentAmount', record),
  principalAmt: amountOrNaN('principalAmt', record),
  interestAmt: amountOrNaN('interestAmt', record),
  taxAmt: amountOrNaN('taxAmt', record),
});

export const emiOf = (record: object): Emi => ({
  ...record,
  status: stringAt('status', record) ?? '',
  instalmentAmount: amountOrNaN('instalmentAmount', record),
  postedInstalments: numberAt('postedInstalments', record) ?? 0,
  totalInstalments: numberAt('totalInstalments', record) ?? 0,
  loanReferenceNumStr: stringAt('loanReferenceNumStr', record) ?? '',
  tenure: numberAt('tenure', record) ?? 0,
  tenureUnit: stringAt('tenureUnit', record) ?? '',
  totalPrincipalAmt: amountOrNaN('totalPrincipalAmt', record),
  metadata: {
    category: stringAt('metadata.category', record),
    merchantLogo: stringAt('metadata.merchantLogo', record),
    merchantName: stringAt('metadata.merchantName', record) ?? 'EMI',
  },
  endDate: stringAt('endDate', record),
  closureDate: stringAt('closureDate', record),
  postedScheduleDetails: (objectsAt('postedScheduleDetails', record) ?? []).map(postedInstalmentOf),
});

/** Returns the share of the instalments that are already on bills, between 0 and 1. */
export const postedShare = ({ postedInstalments, totalInstalments }: Emi): number =>
  totalInstalments > 0 ? Math.min(1, Math.max(0, postedInstalments / totalInstalments)) : 0;
