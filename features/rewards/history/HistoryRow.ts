import { getFormattedDate } from '../../../core/helpers/dates';
import { checkForKey, flagAt, numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';

/** Points that came or went. */
export interface HistoryRow {
  title: string;
  firstline?: string;
  /** As a rule the day. */
  secondline?: string;
  points: number;
  /** They left the balance. */
  negative?: boolean;
  /** "PENDING", or another word of the backend in capitals; none where there is nothing to tell. */
  status?: string;
  /** Whose they are, in a family. */
  name?: string;
  merchantLogoUrl?: string;
}

type Details = Record<string, unknown>;

const dayAt = (name: string, record: Details) => {
  const date = textAt(name, record);
  return date && getFormattedDate({ date, format: 'DD MMMM, YYYY' });
};
const isRepayment = (record: Details) => textAt('category', record) === 'Repayments';

/** Points of a purchase; nothing where it brought none. */
export function spendRow(record: Details): HistoryRow[] {
  const points = numberAt('totalPointsEarned', record) ?? 0;
  if (isRepayment(record) || points <= 0) return [];
  const isCredit = textAt('type', record) === 'credit';
  const state = textAt('state', record);
  const isPending = state === 'Hold' || flagAt('pointsSettled', record) === false;
  return [
    {
      title: isCredit ? 'Points Reversed' : 'Points Earned',
      firstline: textAt('merchant', record),
      secondline: dayAt('transactionDateTime', record),
      points,
      negative: isCredit,
      status: isPending ? 'PENDING' : state?.toUpperCase(),
      name: textAt('cardHolder.firstName', record),
    },
  ];
}

/** "MARCH" and 2024 are "March, 2024". */
const monthOf = (month: Details) => {
  const name = textAt('originalMonth', month) ?? '';
  return `${name.slice(0, 1)}${name.slice(1).toLowerCase()}, ${checkForKey('originalYear', month, true)}`;
};

/** The bonuses of one month in which five times the points are earned. */
export const fivexRows = (month: Details): HistoryRow[] =>
  (recordsAt('liveBoostData', month) ?? []).map((record) => ({
    title: textAt('bonusType', record) ?? '5X Bonus',
    firstline: textAt('category', record),
    secondline: monthOf(month),
    points: numberAt('bonusPoints', record) ?? 0,
    status: textAt('status', record)?.toUpperCase(),
  }));

export const bonusRow = (record: Details): HistoryRow => ({
  title: textAt('bonusType', record) ?? 'Bonus',
  firstline: textAt('description', record) ?? 'Bonus Points',
  secondline: dayAt('date', record),
  points: numberAt('rewardPoints', record) ?? 0,
  status: textAt('status', record)?.toUpperCase(),
});

export const dealRow = (record: Details): HistoryRow => ({
  title: textAt('merchantName', record) ?? 'Deal',
  firstline: 'Enjoy the benefits',
  secondline: textAt('date', record),
  points: numberAt('rewardValue', record) ?? 0,
  status: textAt('bffCustomerOfferState', record),
  merchantLogoUrl: textAt('merchantLogoUrl', record),
});

export function referralRow(record: Details): HistoryRow[] {
  const points = numberAt('points', record) ?? 0;
  if (points <= 0) return [];
  const firstline = textAt('referredUserName', record);
  return [
    { title: 'Referral Bonus', firstline, secondline: textAt('date', record), points, status: 'REFERRAL' },
  ];
}

export function usedRow(record: Details): HistoryRow[] {
  const points = numberAt('rewardPoints', record) ?? 0;
  if (isRepayment(record) || points <= 0) return [];
  const isRefund = flagAt('credit', record) === true;
  return [
    {
      title: isRefund ? 'Points Refund' : 'Points Used',
      firstline: textAt('displayText', record),
      secondline: dayAt('redemptionDate', record),
      points,
      negative: !isRefund,
      name: textAt('cardHolderName', record),
    },
  ];
}
