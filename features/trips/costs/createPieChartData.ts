import { palette } from '../../../ui/theme/palette';
import type { Budget, BudgetPart } from '../trip/Budget';

/** From light to dark; what more a trip is made of stands apart from them. */
const colours = ['#0098FF', '#0080D9', '#026AB2', '#00538C', '#013D66', '#002640'];
const others = [palette.slate, palette.green, palette.amber];

interface PieSlice extends BudgetPart {
  fill: string;
  /** "33.3", of the whole; absent where that is nothing. */
  percentage?: string;
}

/** The parts of a budget, as the chart and its legend draw them. */
export const createPieChartData = ({ limits, masterLimitAmount }: Budget): PieSlice[] =>
  limits.map((part, index) => ({
    ...part,
    fill: colours[index] ?? others[index % others.length],
    percentage:
      masterLimitAmount > 0
        ? (Math.round((part.amount * 1000) / masterLimitAmount) / 10).toFixed(1)
        : undefined,
  }));
