import { paise, sumOf } from './bill';
import { daysFromNow } from './dates';

const MONTHLY_RATE = 0.015;
const GST = 0.18;
const FEE = 199;

const rupees = (amount: number) => Math.round(amount * 100) / 100;

/** Returns the monthly EMI and the costs of paying `amount` in `tenure` months. */
export function instalmentsOf(amount: number, tenure: number, fee = FEE) {
  const instalmentAmount = rupees((amount * MONTHLY_RATE) / (1 - (1 + MONTHLY_RATE) ** -tenure));
  const totalInterestAmt = rupees(instalmentAmount * tenure - amount);
  return {
    tenure,
    tenureUnit: 'M',
    instalmentAmount,
    totalInterestAmt,
    totalTaxesAmt: rupees((totalInterestAmt + fee) * GST),
    charges: [{ displayText: 'Processing fee', amount: fee, amountType: 'FLAT', chargeTypeId: 8 }],
  };
}

interface Instalment {
  instalmentNumber: number;
  postedDate: string;
  instalmentAmount: number;
  principalAmt: number;
  interestAmt: number;
  taxAmt: number;
}

export interface EmiRecord {
  status: 'ACTIVE' | 'FORECLOSED' | 'COMPLETED';
  loanReferenceNumStr: string;
  totalPrincipalAmt: number;
  instalmentAmount: number;
  tenure: number;
  tenureUnit: string;
  postedInstalments: number;
  totalInstalments: number;
  endDate: string;
  closureDate?: string;
  metadata: { category: string; merchantLogo: string; merchantName: string };
  postedScheduleDetails: Instalment[];
  /** Id of the purchase that was converted to EMIs. Undefined if a bill was converted. */
  transactionId?: string;
  /** True if the unpaid principal reduces the card's available limit. */
  takesLimit?: boolean;
  /** Purpose of the loan, and its start date. Undefined for purchases and bills. */
  instalmentName?: string;
  effectiveDate?: string;
  /** Fee in rupees, which is added to the first EMI. */
  fee: number;
}

/** Returns true if the EMIs repay a loan, not a purchase or bill. The backend lists loans separately. */
export const isLoan = ({ instalmentName }: EmiRecord): boolean => instalmentName !== undefined;

interface Origin {
  merchantName: string;
  category: string;
  amount: number;
  tenure: number;
  posted?: number;
  status?: EmiRecord['status'];
  instalmentName?: string;
  fee?: number;
}

let lastNumber = 900000000123456000n;

/** Returns an EMI plan in the backend's format. The first `posted` EMIs of the plan are already on a bill. */
export function emi({
  merchantName,
  category,
  amount,
  tenure,
  posted = 0,
  status = 'ACTIVE',
  instalmentName,
  fee = FEE,
}: Origin): EmiRecord {
  lastNumber += 37n;
  const { instalmentAmount, tenureUnit } = instalmentsOf(amount, tenure);
  const made: EmiRecord = {
    status: 'ACTIVE',
    loanReferenceNumStr: String(lastNumber),
    totalPrincipalAmt: amount,
    instalmentAmount,
    tenure,
    tenureUnit,
    postedInstalments: 0,
    totalInstalments: tenure,
    endDate: daysFromNow(30 * (tenure - posted)),
    metadata: { category, merchantLogo: '', merchantName },
    postedScheduleDetails: [],
    fee,
    ...(instalmentName && { instalmentName, effectiveDate: daysFromNow(-30 * posted) }),
  };
  for (let months = posted; months > 0; months--) postInstalment(made, daysFromNow(-30 * months + 6));
  return status === 'ACTIVE' ? made : { ...made, status, closureDate: daysFromNow(-20) };
}

/**
 * Adds the next EMI of a plan to the bill of `postedDate`. Returns the amount of this EMI in rupees, including the fee
 * if it is the first one.
 */
export function postInstalment(posted: EmiRecord, postedDate: string): number {
  const left = paise(principalLeft(posted));
  const interest = Math.round(left * MONTHLY_RATE);
  const instalmentNumber = posted.postedInstalments + 1;
  const isLast = instalmentNumber === posted.totalInstalments;
  const principal = isLast ? left : paise(posted.instalmentAmount) - interest;
  const fee = instalmentNumber === 1 ? paise(posted.fee) : 0;
  const tax = Math.round(interest * GST);
  posted.postedInstalments = instalmentNumber;
  posted.postedScheduleDetails.push({
    instalmentNumber,
    postedDate,
    instalmentAmount: posted.instalmentAmount,
    principalAmt: principal / 100,
    interestAmt: interest / 100,
    taxAmt: tax / 100,
  });
  if (isLast) Object.assign(posted, { status: 'COMPLETED', closureDate: postedDate });
  return (principal + interest + tax + fee + Math.round(fee * GST)) / 100;
}

/** Returns the principal that the customer still owes, in rupees. */
export const principalLeft = ({ totalPrincipalAmt, postedScheduleDetails }: EmiRecord): number =>
  sumOf(totalPrincipalAmt, ...postedScheduleDetails.map(({ principalAmt }) => -principalAmt));
