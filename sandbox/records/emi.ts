import { paise } from './bill';
import { daysFromNow } from './dates';

/** A month. */
const RATE = 0.015;
const GST = 0.18;
const FEE = 199;

const rupees = (amount: number) => Math.round(amount * 100) / 100;

/** What paying off an amount over so many months costs. */
export function instalmentsOf(amount: number, tenure: number) {
  const instalmentAmount = rupees((amount * RATE) / (1 - (1 + RATE) ** -tenure));
  const totalInterestAmt = rupees(instalmentAmount * tenure - amount);
  return {
    tenure,
    tenureUnit: 'M',
    instalmentAmount,
    totalInterestAmt,
    totalTaxesAmt: rupees((totalInterestAmt + FEE) * GST),
    charges: [{ displayText: 'Processing fee', amount: FEE, amountType: 'FLAT', chargeTypeId: 8 }],
  };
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
  postedScheduleDetails: object[];
  /** The purchase that it pays; a bill has none. */
  transactionId?: string;
  /** What is left of it lessens what the card may pay. */
  takesLimit?: boolean;
}

interface Origin {
  merchantName: string;
  category: string;
  amount: number;
  tenure: number;
  posted?: number;
  status?: EmiRecord['status'];
}

let lastNumber = 900000000123456000n;

/** An EMI as the company lists it, with what is on bills already. */
export function emi({
  merchantName,
  category,
  amount,
  tenure,
  posted = 0,
  status = 'ACTIVE',
}: Origin): EmiRecord {
  lastNumber += 37n;
  const { instalmentAmount, tenureUnit } = instalmentsOf(amount, tenure);
  let left = paise(amount);
  const postedScheduleDetails = Array.from({ length: posted }, (_, index) => {
    const interest = Math.round(left * RATE);
    const principal = Math.min(left, paise(instalmentAmount) - interest);
    left -= principal;
    return {
      instalmentNumber: index + 1,
      postedDate: daysFromNow(-30 * (posted - index) + 6),
      instalmentAmount,
      principalAmt: principal / 100,
      interestAmt: interest / 100,
      taxAmt: Math.round(interest * GST) / 100,
    };
  });
  return {
    status,
    loanReferenceNumStr: String(lastNumber),
    totalPrincipalAmt: amount,
    instalmentAmount,
    tenure,
    tenureUnit,
    postedInstalments: posted,
    totalInstalments: tenure,
    endDate: daysFromNow(30 * (tenure - posted)),
    ...(status !== 'ACTIVE' && { closureDate: daysFromNow(-20) }),
    metadata: { category, merchantLogo: '', merchantName },
    postedScheduleDetails,
  };
}

/** What is still owed of it. */
export function principalLeft({ totalPrincipalAmt, postedScheduleDetails }: EmiRecord): number {
  const posted = postedScheduleDetails as { principalAmt: number }[];
  return (
    posted.reduce((left, { principalAmt }) => left - paise(principalAmt), paise(totalPrincipalAmt)) / 100
  );
}
