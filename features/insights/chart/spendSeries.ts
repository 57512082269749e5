import { dayInIndia } from '../../../core/helpers/dates';
import { sumRupees } from '../../../core/helpers/money';
import type { SpendMonth } from '../spends/cardSpends';
import { type Kind, kindOf, kinds } from '../spends/kindOf';

/** A month is divided into six parts. These are the last days of the parts. */
const LAST_DAYS = [5, 10, 15, 20, 25, 31];

const partOf = (day: number) => LAST_DAYS.findIndex((last) => day <= last);

/** Refunds and repayments in one part of the month. */
interface OtherAmounts {
  refund: number;
  repayment: number;
  /**
   * True if the customer also made purchases in this part of the month. The chart then has an additional marker for the
   * purchases.
   */
  common: boolean;
}

export interface SpendSeries {
  dataArray: readonly number[];
  /** Days of each part of the month: "1–5", "6–10" and so on. */
  xLabels: readonly string[];
  /**
   * The chart divides a month into six parts. This is the index of the part that contains today, or -1 if the month is
   * over.
   */
  trimFrom: number;
  repRefMap: ReadonlyMap<number, OtherAmounts>;
  yMin: number;
  yMax: number;
}

/** Returns the chart data of a month, divided into six parts. Future parts repeat the amount of the current part. */
export function spendSeries(month: SpendMonth, kind: Kind, today = dayInIndia()): SpendSeries {
  const amounts = (of: Kind) => {
    const parts: (number | undefined)[][] = LAST_DAYS.map(() => []);
    for (const each of month.data) {
      const part = partOf(new Date(each.transactionDateTime ?? '').getDate());
      if (kindOf(each) === of) parts[part]?.push(each.amount);
    }
    // Rounds to whole rupees, because the box of a marker has no space for paise.
    return parts.map((part) => Math.round(sumRupees(part)));
  };
  const isRunning = today.getFullYear() === Number(month.year) && today.getMonth() + 1 === month.month;
  const trimFrom = isRunning ? partOf(today.getDate()) : -1;
  const own = amounts(kind);
  const dataArray = own.map((amount, part) => (isRunning && part > trimFrom ? own[trimFrom] : amount));

  const repRefMap = new Map<number, OtherAmounts>();
  if (kind === 'Spends') {
    const [refunds, repayments] = [amounts('Refunds'), amounts('Repayments')];
    own.forEach((spent, part) => {
      const [refund, repayment] = [refunds[part], repayments[part]];
      if (refund > 0 || repayment > 0) repRefMap.set(part, { refund, repayment, common: spent > 0 });
    });
  }
  const others = [...repRefMap.values()].flatMap(({ refund, repayment }) => [refund, repayment]);
  const all = [...dataArray, ...others.filter((amount) => amount > 0)];
  const lastDay = Number(month.toDate.slice(-2));
  return {
    dataArray,
    xLabels: LAST_DAYS.map((last, part) => `${(LAST_DAYS[part - 1] ?? 0) + 1}–${Math.min(last, lastDay)}`),
    trimFrom,
    repRefMap,
    yMin: Math.min(...all),
    yMax: Math.max(...all),
  };
}

export const kindsIn = (month: SpendMonth): readonly Kind[] =>
  kinds.filter((kind) => month.data.some((each) => kindOf(each) === kind && (each.amount ?? 0) > 0));
