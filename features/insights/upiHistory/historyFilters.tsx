import type { ReactElement } from 'react';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { drawNetworkLogo } from '../../../shared/card/details/networkLogo';
import { Payment } from '../../../shared/store/Payment';
import { UpiLogo } from '../../../shared/upi/home/UpiLogo';

const AccountTypeEnum = keysAsValues('CREDIT', 'LITE', 'SAVINGS', 'CREDITLINE', 'CURRENT', 'SOD', 'UOD');
const { CREDIT, LITE, SAVINGS, CREDITLINE, CURRENT, SOD, UOD } = AccountTypeEnum;

export interface FilterOption {
  title: string;
  /**
   * Value of the filter option: the name of a month, or the values that the backend uses for a status or an account
   * type.
   */
  value: string | readonly string[];
  icon?: ReactElement | null;
}

// Don't create these arrays in a function, because the selected value is compared with `===`.

export const accountTypeOptions: readonly FilterOption[] = [
  { title: 'Credit Card', value: [CREDIT], icon: drawNetworkLogo('RUPAY', 'COLORED', 12) },
  { title: 'Lite', value: [LITE], icon: <UpiLogo height={12} /> },
  { title: 'Savings', value: [SAVINGS] },
  { title: 'Credit Line', value: [CREDITLINE] },
  { title: 'Others', value: [CURRENT, SOD, UOD] },
];

const { SUCCESS, FAILURE, PENDING } = Payment.paymentStatus;
export const paymentStatusOptions: readonly FilterOption[] = [
  { title: 'Success', value: [SUCCESS] },
  { title: 'Failed', value: [FAILURE] },
  { title: 'Pending', value: [PENDING] },
];

/**
 * Returns the last six months, starting with the current month. Uses the first day of each month, because "31 February"
 * would become a day in March.
 */
export const getLastSixMonths = (today = dayInIndia()): FilterOption[] =>
  Array.from({ length: 6 }, (_, back) => {
    const month = formatDate(new Date(today.getFullYear(), today.getMonth() - back, 1), 'MMMM');
    return { title: month, value: month };
  });

export const getTransactionFilterUiConfig = () => ({
  lastSixMonths: getLastSixMonths(),
  paymentStatus: paymentStatusOptions,
  accountTypeOptionsData: accountTypeOptions,
});

/**
 * Returns the first and the last day of the latest month with this name. For example, "December" means December 2025 if
 * today is in January 2026. Returns undefined for both days if `monthName` is missing.
 */
export function getCurrentYearMonthDates(monthName?: string, today = dayInIndia()) {
  if (!monthName) return { startDate: undefined, endDate: undefined };
  const months = Array.from(
    { length: 12 },
    (_, back) => new Date(today.getFullYear(), today.getMonth() - back, 1),
  );
  const start = months.find((month) => formatDate(month, 'MMMM').toLowerCase() === monthName.toLowerCase());
  if (!start)
    throw new Error('Invalid month name. Please provide a valid full month name (e.g., "January").');
  const end = new Date(start.getFullYear(), start.getMonth() + 1, 0);
  return { startDate: formatDate(start, 'YYYY-MM-DD'), endDate: formatDate(end, 'YYYY-MM-DD') };
}
