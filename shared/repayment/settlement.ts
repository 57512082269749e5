import { useEffect } from 'react';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { daysBetween, daysLeftFromCurrentDate, getFormattedDate } from '../../core/helpers/dates';
import { checkInNested, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt, sumRupees } from '../../core/helpers/money';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';
import { type BillLastStatus, mayBeSettled } from '../cardBill/lastBill';
import { RepaymentOfferState } from './RepaymentOfferState';

/** Monthly instalment of a settlement. */
export interface Instalment {
  /** Due date, for example "2025-04-05". */
  dueDate: string;
  /** For example "Apr". */
  month: string;
  scheduleAmount: number;
  paidAmount: number;
  /** Paid share of the instalment in percent, from 0 to 100. */
  percentageMonthlyPaid: number;
}

interface Settlement {
  /** True if the customer has an active settlement. They then get no other offers. */
  isRunning: boolean;
  /** True if the backend allows the app to show the settlement. */
  isShown: boolean;
  instalments: Instalment[];
}

/** Returns the instalments, sorted by due date. Instalments without a valid due date are left out. */
const instalmentsOf = (answer: unknown): Instalment[] => {
  const instalments = (objectsAt('resultLong.schedule', answer) ?? []).flatMap((entry) => {
    const dueDate = stringAt('dueDate', entry) ?? '';
    if (!getFormattedDate({ date: dueDate })) return [];
    return [
      {
        dueDate,
        month: getFormattedDate({ date: dueDate, format: 'MMM' }),
        scheduleAmount: amountAt('scheduleAmount', entry) ?? 0,
        paidAmount: amountAt('paidAmount', entry) ?? 0,
        percentageMonthlyPaid: amountAt('percentageMonthlyPaid', entry) ?? 0,
      },
    ];
  });
  return instalments.sort((one, other) => daysBetween(other.dueDate, one.dueDate));
};

export function settlementOf(answer: unknown): Settlement {
  const says = (name: string) => Boolean(checkInNested(`resultLong.${name}`, answer, true));
  const isRunning = says('settlementId');
  if (isRunning && !says('nextDueDate')) throw createQuorvelError('nextDueDate_missing');
  return {
    isRunning,
    isShown: says('showSettement') || says('showMessage'),
    instalments: instalmentsOf(answer),
  };
}

/** Agreement with the card issuer about an overdue bill: the customer pays a lower amount in monthly instalments. */
export const settlement = createQuery({
  request: () => new APIService(API_URLS.repaymentSttleSummry, { validator: settlementOf }).sendRequest(),
});
billQueries.push(settlement);

export const isMissed = ({ dueDate }: Instalment): boolean => daysLeftFromCurrentDate(dueDate) < 0;

/**
 * Returns the next amount to pay and the total remaining amount of a settlement. After missed instalments, the next
 * amount is the sum of all missed instalments.
 */
export function settlementDues({ instalments }: Pick<Settlement, 'instalments'>) {
  const open = instalments.filter(({ scheduleAmount, paidAmount }) => scheduleAmount > paidAmount);
  const missed = open.filter(isMissed);
  const leftOf = (months: readonly Instalment[]) =>
    sumRupees(months.map(({ scheduleAmount, paidAmount }) => scheduleAmount - paidAmount));
  return { next: leftOf(missed.length > 0 ? missed : open.slice(0, 1)), rest: leftOf(open) };
}

export type SettlementDues = ReturnType<typeof settlementDues>;

/**
 * Fetches the settlement of an overdue bill and returns the amounts that are left to pay. Returns undefined if the bill
 * has no settlement or the settlement is paid.
 */
export function useSettledDues(bill: Pick<BillLastStatus, 'billedSummary'>): SettlementDues | undefined {
  const settled = settlement.useData(({ data }) => data);
  useEffect(() => {
    if (mayBeSettled(bill)) settlement.fetchIfNeeded();
  }, [bill]);
  const dues = settled && mayBeSettled(bill) ? settlementDues(settled) : undefined;
  return dues && dues.rest > 0 ? dues : undefined;
}

/**
 * Opens the payment page of the settlement. `lead` is the function that navigates, for example `navigation.navigate`.
 */
export function openSettlementPayment(lead: AppNavigation['navigate'], { next, rest }: SettlementDues): void {
  // Clears the payment type that was set when the customer viewed a repayment offer. The backend would otherwise
  // receive this type with the payment for the settlement.
  RepaymentOfferState.type = null;
  lead('OverdueConfirmAmount', {
    flowType: 'SETTLEMENT',
    expectedRemainingAmount: next,
    payableRemainingAmount: rest,
  });
}
