import { type EmiRecord, emi, instalmentsOf } from './emi';

// Costs of credit card loans, and ten sample loans.

const FEE = { percent: 2, most: 999 };

export const loanPlan = {
  planId: 'pl-vc',
  planUid: 'pu-1',
  segmentUid: 'sg-1',
  minAmt: 5000,
  charges: [
    { chargeTypeId: -1, amount: 1.5, percentageRate: 'MPR' },
    { chargeTypeId: 8, amount: FEE.percent, minAmount: 99, maxAmount: FEE.most, taxes: 18 },
    { chargeTypeId: 9, amount: 3 },
  ],
};

export const purposes = ['Travel', 'Shopping', 'Gadget', 'Education', 'Healthcare', 'Wedding'];

/** Returns the numbers of months in which the customer can repay a loan. */
const tenuresFor = (amount: number) => (amount < 10000 ? [3, 6] : [3, 6, 9, 12, 18, 24]);

export const feeOf = (amount: number): number => Math.min(FEE.most, (amount * FEE.percent) / 100);

/** Returns the tenures that the customer can choose for a loan, in months, and the costs for each tenure. */
export function loanQuote(amount: number) {
  if (!(amount >= loanPlan.minAmt)) return { reason: 'Choose at least ₹ 5,000' };
  const tenureList = tenuresFor(amount);
  return {
    tenureList,
    instlDetails: tenureList.map((tenure) => instalmentsOf(amount, tenure, feeOf(amount))),
  };
}

/** Returns ten sample loans. Two are active, the others are repaid or foreclosed. */
export const tenLoans = (): EmiRecord[] =>
  Array.from({ length: 10 }, (_, index) => {
    const purpose = purposes[index % purposes.length];
    const amount = 10000 + index * 7500;
    const tenure = [12, 24, 6, 9][index % 4];
    return emi({
      merchantName: purpose,
      instalmentName: purpose,
      category: 'LOAN',
      amount,
      fee: feeOf(amount),
      tenure,
      posted: index < 2 ? 3 + index : tenure,
      status: index < 2 ? 'ACTIVE' : index % 4 === 0 ? 'FORECLOSED' : 'COMPLETED',
    });
  });
