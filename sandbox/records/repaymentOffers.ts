import { paise } from './bill';
import { daysFromNow } from './dates';

// Repayment offers for customers with an overdue bill, in the backend's format.

const share = (amount: number, percent: number) => Math.round((paise(amount) * percent) / 100) / 100;

/** Returns the offer to pay only the minimum amount due now. The rest of the bill is converted to EMIs. */
const emiOffer = (tad: number, mad: number) => ({
  repaymentContextType: 'MAD_BALEMI',
  tpdEMIEligibile: false,
  unpaidTpd: 0,
  unpaidMad: mad,
  merchantName: 'Card bill',
  category: 'BILL',
  maxEligibleAmt: tad - mad,
  planDetails: [{ planId: 'bp-1', entityId: 'e-1', conversionAllowed: true }],
});

/**
 * Returns the offer to pay the bill in equal parts after a down payment. `downPaymentAmount` is 0 if no down payment is
 * needed.
 */
export const partsOffer = (downPaymentAmount: number, impact = false) => ({
  repaymentContextType: impact ? 'REP_MULTI_IMPACT' : 'REP_MULTI_NOIMPACT',
  option: {
    settlementType: 'MULTISHOT',
    endAction: impact ? 'ZEROISE' : 'CLOSE',
    impact,
    paymentInfo: { tenures: [3, 6, 9], frequency: 'MONTHLY' },
    minPaymentAmount: 500,
    downPaymentAmount,
    downPaymentAmountType: 'FIXED',
    tags: [],
  },
});

export const everyOffer = (tad: number, mad: number): Record<string, object> => ({
  MULTISHOT_REPAYMENT_PLAN: partsOffer(share(tad, 5)),
  EMI: emiOffer(tad, mad),
  REPAYMENT_STAB: { repaymentContextType: 'STAB', amount: mad },
  OVERDUE_REACTIVATION: { repaymentContextType: 'TAD_RACT', amount: tad, isCldDescrease: true },
  NOIMPACT_REPAYMENT_PLAN: { repaymentContextType: 'REP_NOIMPACT', amount: share(tad, 95) },
  ONESHOT_REPAYMENT_PLAN: { repaymentContextType: 'REP_IMPACT', amount: share(tad, 80) },
  SETTLEMENT: { repaymentContextType: 'STTL', amount: share(tad, 60) },
});

export interface Settlement {
  settlementId: string;
  nextDueDate: string;
  schedule: { dueDate: string; scheduleAmount: number; paidAmount: number; percentageMonthlyPaid: number }[];
}

/**
 * Returns a settlement that the customer pays in monthly parts. Some parts are already paid, one is partly paid, and
 * the others are due later.
 */
export function runningSettlement(scheduleAmount: number): Settlement {
  const month = (days: number, percentageMonthlyPaid: number) => ({
    dueDate: daysFromNow(days),
    scheduleAmount,
    paidAmount: share(scheduleAmount, percentageMonthlyPaid),
    percentageMonthlyPaid,
  });
  const schedule = [
    month(-65, 100),
    month(-35, 100),
    month(-5, 40),
    ...[25, 55, 85].map((days) => month(days, 0)),
  ];
  return { settlementId: 'st-1', nextDueDate: daysFromNow(25), schedule };
}
