import { paise, sumOf } from './bill';
import { daysFromNow } from './dates';

/** A month. */
const RATE = 0.015;
const GST = 0.18;
const FEE = 199;

const rupees = (amount: number) => Math.round(amount * 100) / 100;

/** What paying off an amount over so many months costs. */
export function instalmentsOf(amount: number, tenure: number, fee = FEE) {
  const instalmentAmount = rupees((amount * RATE) / (1 - (1 + RATE) ** -tenure));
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
  /** The purchase that it pays; a bill has none. */
  transactionId?: string;
  /** What is left of it lessens what the card may pay. */
  takesLimit?: boolean;
  /** Of a loan: what the money was for, and since when it runs. */
  instalmentName?: string;
  effectiveDate?: string;
  /** What comes on top of the first instalment. */
  fee: number;
}

/** The card pays off loans and purchases alike, but the backend lists them apart. */
export const isLoan = ({ instalmentName }: EmiRecord): boolean => instalmentName !== undefined;

interface Origin {
  merchantName: string;
  category: string;
  amount: number;
  tenure: number;
  posted?: number;
  status?: EmiRecord['status'];
  /** What a loan is for. */
  instalmentName?: string;
  fee?: number;
}

let lastNumber = 900000000123456000n;

/** An EMI as the backend lists it, with what is on bills already. */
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

/** The next instalment is on the bill of that day. Returns what it asks for, the first one with the fee. */
export function postInstalment(posted: EmiRecord, postedDate: string): number {
  const left = paise(principalLeft(posted));
  const interest = Math.round(left * RATE);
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

/** What is still owed of it. */
export const principalLeft = ({ totalPrincipalAmt, postedScheduleDetails }: EmiRecord): number =>
  sumOf(totalPrincipalAmt, ...postedScheduleDetails.map(({ principalAmt }) => -principalAmt));
