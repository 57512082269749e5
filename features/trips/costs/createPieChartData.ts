import { palette } from '../../../ui/theme/palette';
import type { Budget, BudgetPart } from '../trip/Budget';

/** Colours of the first six cost categories. All other categories have the colours in `others`. */
const colours = ['#0098FF', '#0080D9', '#026AB2', '#00538C', '#013D66', '#002640'];
const others = [palette.slate, palette.green, palette.amber];

interface PieSlice extends BudgetPart {
  fill: string;
  /** Share of the total cost in percent, such as "33.3". Undefined if the total cost is 0. */
  percentage?: string;
}

/** Returns the cost categories of a trip, with the colour and percentage of each slice in the chart. */
export const createPieChartData = ({ limits, masterLimitAmount }: Budget): PieSlice[] =>
  limits.map((part, index) => ({
    ...part,
    fill: colours[index] ?? others[index % others.length],
    percentage:
      masterLimitAmount > 0
        ? (Math.round((part.amount * 1000) / masterLimitAmount) / 10).toFixed(1)
        : undefined,
  }));
