import { getFormattedDate } from '../../../core/helpers/dates';
import { type Instalment, isMissed } from '../../../shared/repayment/settlement';
import { THEME } from '../../../ui/theme/THEME';

/** Groups the months of a plan by year. The years are in ascending order, and the months of a year keep their order. */
export function modifyScheduleDate(instalments: readonly Instalment[]): [year: string, Instalment[]][] {
  const years: Record<string, Instalment[]> = {};
  for (const instalment of instalments) {
    const year = getFormattedDate({ date: instalment.dueDate, format: 'YYYY' });
    years[year] = [...(years[year] ?? []), instalment];
  }
  // The years are sorted, because `Object.entries` returns integer keys in ascending order.
  return Object.entries(years);
}

/** Returns the colour of a month, and its label "Paid" or "Missed". Months that are still due have no label. */
export function getCircleColor(month: Instalment): { color: string; text?: string } {
  const { percentageMonthlyPaid } = month;
  if (percentageMonthlyPaid >= 100) return { color: THEME.state_success, text: 'Paid' };
  if (isMissed(month)) return { color: THEME.state_failed, text: 'Missed' };
  return { color: percentageMonthlyPaid > 0 ? THEME.state_pending : THEME.text_gray };
}
