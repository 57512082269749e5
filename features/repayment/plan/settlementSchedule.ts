import { daysLeftFromCurrentDate, getFormattedDate } from '../../../core/helpers/dates';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sumOf } from '../../../shared/emi/amounts';
import { THEME } from '../../../ui/theme/THEME';

/** One month of a running plan. */
export interface Instalment {
  /** "2025-04-05" */
  dueDate: string;
  /** "Apr" */
  month: string;
  scheduleAmount: number;
  paidAmount: number;
  /** Up to 100. */
  percentageMonthlyPaid: number;
}

/** An entry whose day can't be read has no place in the list. */
export const instalmentsOf = (summary: unknown): Instalment[] =>
  (recordsAt('resultLong.schedule', summary) ?? []).flatMap((entry) => {
    const dueDate = textAt('dueDate', entry) ?? '';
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

/** By their years, the first one first; within a year they keep their order. */
export function modifyScheduleDate(instalments: readonly Instalment[]): [year: string, Instalment[]][] {
  const years: Record<string, Instalment[]> = {};
  for (const instalment of instalments) {
    const year = getFormattedDate({ date: instalment.dueDate, format: 'YYYY' });
    years[year] = [...(years[year] ?? []), instalment];
  }
  // Keys that are whole numbers come in rising order.
  return Object.entries(years);
}

const isMissed = ({ dueDate }: Instalment): boolean => daysLeftFromCurrentDate(dueDate) < 0;

/** What is to be paid next, which is all that was missed where something was, and what is left of the whole plan. */
export function settlementDues(instalments: readonly Instalment[]): { next: number; rest: number } {
  const open = instalments.filter(({ scheduleAmount, paidAmount }) => scheduleAmount > paidAmount);
  const missed = open.filter(isMissed);
  const leftOf = (months: readonly Instalment[]) =>
    sumOf(...months.map(({ scheduleAmount, paidAmount }) => scheduleAmount - paidAmount));
  return { next: leftOf(missed.length > 0 ? missed : open.slice(0, 1)), rest: leftOf(open) };
}

/** How a month is marked: paid, missed, or still to come. */
export function getCircleColor(month: Instalment): { color: string; text?: string } {
  const { percentageMonthlyPaid } = month;
  if (percentageMonthlyPaid >= 100) return { color: THEME.state_success, text: 'Paid' };
  if (isMissed(month)) return { color: THEME.state_failed, text: 'Missed' };
  return { color: percentageMonthlyPaid > 0 ? THEME.state_pending : THEME.text_gray };
}
