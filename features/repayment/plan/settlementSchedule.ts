import { getFormattedDate } from '../../../core/helpers/dates';
import { type Instalment, isMissed } from '../../../shared/repayment/settlement';
import { THEME } from '../../../ui/theme/THEME';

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

/** How a month is marked: paid, missed, or still to come. */
export function getCircleColor(month: Instalment): { color: string; text?: string } {
  const { percentageMonthlyPaid } = month;
  if (percentageMonthlyPaid >= 100) return { color: THEME.state_success, text: 'Paid' };
  if (isMissed(month)) return { color: THEME.state_failed, text: 'Missed' };
  return { color: percentageMonthlyPaid > 0 ? THEME.state_pending : THEME.text_gray };
}
