/*
 * Turns the deposits from the migration API into rows of display text for `FdBox`. It adds up
 * three amounts over the deposits, and the maturity total then decides the rest. A total of 0 is
 * treated as a refund in progress, which changes the date row and leaves out the rows per deposit.
 * Missing amounts count as 0 in the totals and appear as a dash.
 */
import { formatDate } from '../../../../core/helpers/dates';
import { dateOf } from '../../../../core/helpers/dayRecords';
import { sumRupees } from '../../../../core/helpers/money';
import { getMoney } from '../../../../ui/money/getMoney';
import type { OldDeposit } from '../closure/MigrationApi';
import type { FdRow } from './FdBox';

export interface DatatoMap {
  /** Rows of each FD. `summryData` are the rows with the totals of all FDs. */
  uiData: readonly (readonly FdRow[])[];
  summryData: readonly FdRow[];
}

/**
 * Both undefined and 0 become '-', so a known amount of zero looks the same as an unknown one.
 */
const moneyOf = (amount: number | undefined): string => (amount ? getMoney(amount) : '-');

/**
 * Uses the first deposit that has a refund date and ignores later dates. If the second of two
 * deposits is the first with a date, its date is shown for the whole refund.
 */
function dayOf(deposits: readonly OldDeposit[]): string {
  const date = dateOf(deposits.find(({ fdRefundDate }) => fdRefundDate)?.fdRefundDate);
  return date ? formatDate(date, 'Do MMM YYYY') : '-';
}

/**
 * `as const` keeps 'bold' and 'xs' as literal types, which `FdRow` needs for its text looks.
 */
const bold = {
  titleStyle: { fontStyle: 'bold', size: 'xs' },
  valueStyle: { fontStyle: 'bold', size: 'xs' },
} as const;

/**
 * Returns the totals of all closed FDs, and the details of each FD. The details are left out until the maturity amounts
 * are known.
 */
export function datatoMapOf(deposits: readonly OldDeposit[]): DatatoMap {
  const totalOf = (field: 'fdClosureMaturityAmount' | 'ccRecoveredAmount' | 'fdRefundAmount') =>
    sumRupees(deposits.map((deposit) => deposit[field] ?? 0));
  const maturity = totalOf('fdClosureMaturityAmount');
  // `valueStyle` must follow `...bold`, or the spread would replace it and the orange colour would
  // be lost. In this state a refund date is not looked at, even if a deposit has one.
  const refunded: FdRow =
    maturity === 0
      ? {
          title: 'Date refunded',
          value: 'In Progress',
          ...bold,
          valueStyle: { ...bold.valueStyle, color: '#f08f64' },
        }
      : { title: 'Date refunded', value: dayOf(deposits), ...bold };
  return {
    summryData: [
      { ...refunded, showDash: true },
      { title: 'Total maturity amount', value: moneyOf(maturity), ...bold, showDash: true },
      {
        title: 'Previous card outstanding',
        value: moneyOf(totalOf('ccRecoveredAmount')),
        ...bold,
        showDash: true,
      },
      { title: 'Total refund amount', value: moneyOf(totalOf('fdRefundAmount')), ...bold },
    ],
    uiData:
      maturity === 0
        ? []
        : deposits.map(({ fdRefundTxnId, fdClosureMaturityAmount, fdRefundAmount, ccRecoveredAmount }) => [
            { title: 'Transaction ID', value: fdRefundTxnId ?? '-' },
            { title: 'FD maturity amount', value: moneyOf(fdClosureMaturityAmount) },
            { title: 'Amount refunded ', value: moneyOf(fdRefundAmount) },
            { title: 'Adjusted amount', value: moneyOf(ccRecoveredAmount) },
          ]),
  };
}
