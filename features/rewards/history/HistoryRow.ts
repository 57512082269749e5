import { getFormattedDate } from '../../../core/helpers/dates';
import { booleanAt, checkForKey, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Row in the history of reward points. The customer has either earned or spent these points. */
export interface HistoryRow {
  title: string;
  firstline?: string;
  /** Second line of text, in most cases a date. */
  secondline?: string;
  points: number;
  /** True if the points were deducted from the customer's points. */
  negative?: boolean;
  /** True if the customer hasn't received the points, for example because a deal has expired. */
  isUncredited?: boolean;
  /** Status in capital letters, such as "PENDING". Undefined if the row shows no status. */
  status?: string;
  /** Name of the family member who has earned the points. */
  name?: string;
  merchantLogoUrl?: string;
}

type Details = Record<string, unknown>;

const dayAt = (name: string, record: Details) => {
  const date = stringAt(name, record);
  return date && getFormattedDate({ date, format: 'DD MMMM, YYYY' });
};
const isRepayment = (record: Details) => stringAt('category', record) === 'Repayments';

/** Converts a purchase to a row of the points history. Returns an empty list if the purchase has earned no points. */
export function spendRow(record: Details): HistoryRow[] {
  const points = numberAt('totalPointsEarned', record) ?? 0;
  if (isRepayment(record) || points <= 0) return [];
  const isCredit = stringAt('type', record) === 'credit';
  const state = stringAt('state', record);
  const isPending = state === 'Hold' || booleanAt('pointsSettled', record) === false;
  return [
    {
      title: isCredit ? 'Points Reversed' : 'Points Earned',
      firstline: stringAt('merchant', record),
      secondline: dayAt('transactionDateTime', record),
      points,
      negative: isCredit,
      status: isPending ? 'PENDING' : state?.toUpperCase(),
      name: stringAt('cardHolder.firstName', record),
    },
  ];
}

/** Formats a month from the backend: "MARCH" and 2024 → "March, 2024". */
const monthOf = (month: Details) => {
  const name = stringAt('originalMonth', month) ?? '';
  return `${name.slice(0, 1)}${name.slice(1).toLowerCase()}, ${checkForKey('originalYear', month, true)}`;
};

export const fivexRows = (month: Details): HistoryRow[] =>
  (objectsAt('liveBoostData', month) ?? []).map((record) => ({
    title: stringAt('bonusType', record) ?? '5X Bonus',
    firstline: stringAt('category', record),
    secondline: monthOf(month),
    points: numberAt('bonusPoints', record) ?? 0,
    status: stringAt('status', record)?.toUpperCase(),
  }));

export const bonusRow = (record: Details): HistoryRow => ({
  title: stringAt('bonusType', record) ?? 'Bonus',
  firstline: stringAt('description', record) ?? 'Bonus Points',
  secondline: dayAt('date', record),
  points: numberAt('rewardPoints', record) ?? 0,
  status: stringAt('status', record)?.toUpperCase(),
});

export function dealRow(record: Details): HistoryRow {
  const status = stringAt('bffCustomerOfferState', record);
  return {
    title: stringAt('merchantName', record) ?? 'Deal',
    firstline: 'Enjoy the benefits',
    secondline: stringAt('date', record),
    points: numberAt('rewardValue', record) ?? 0,
    isUncredited: !['COMPLETED', 'CREDIT', 'CREDITED'].includes(status ?? ''),
    status,
    merchantLogoUrl: stringAt('merchantLogoUrl', record),
  };
}

export function referralRow(record: Details): HistoryRow[] {
  const points = numberAt('points', record) ?? 0;
  if (points <= 0) return [];
  const firstline = stringAt('referredUserName', record);
  return [
    { title: 'Referral Bonus', firstline, secondline: stringAt('date', record), points, status: 'REFERRAL' },
  ];
}

export function usedRow(record: Details): HistoryRow[] {
  const points = numberAt('rewardPoints', record) ?? 0;
  if (isRepayment(record) || points <= 0) return [];
  const isRefund = booleanAt('credit', record) === true;
  return [
    {
      title: isRefund ? 'Points Refund' : 'Points Used',
      firstline: stringAt('displayText', record),
      secondline: dayAt('redemptionDate', record),
      points,
      negative: !isRefund,
      name: stringAt('cardHolderName', record),
    },
  ];
}
