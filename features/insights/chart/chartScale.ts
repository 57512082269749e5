interface Range {
  /** Amounts that the chart's curve shows, in rupees. */
  dataArray: readonly number[];
  /** Lowest and highest amount in the chart, including markers that aren't on the curve. */
  yMin: number;
  yMax: number;
  nullGraph?: boolean;
}

/**
 * Height of the space below and above the curve, in rupees on the curve's scale. Only used if an amount is so far from
 * the curve that the curve would look flat.
 */
const SPACE_BELOW = 60;
const SPACE_ABOVE = 80;

/**
 * Calculates the vertical scale of a chart. Amounts far above or below the curve, such as a large refund, are drawn
 * closer to the curve, because the curve would otherwise look flat.
 */
export function chartScale({ dataArray, yMin, yMax, nullGraph = false }: Range) {
  const [lo, hi] = [Math.min(...dataArray), Math.max(...dataArray)];
  const [gapBelow, gapAbove] = [lo - yMin, yMax - hi];
  const isSqueezedBelow = !nullGraph && gapBelow > 0 && (hi - lo) / gapBelow < 2.8;
  const isSqueezedAbove = !nullGraph && gapAbove > 0 && (hi - lo) / gapAbove < 2.9;
  const lowest = Math.min(lo, nullGraph ? 0 : yMin);
  const highest = Math.max(hi, nullGraph ? 0 : yMax);
  return {
    min: isSqueezedBelow ? lo - SPACE_BELOW : lowest,
    max: isSqueezedAbove ? hi + SPACE_ABOVE : highest,
    isSqueezedAbove,
    /**
     * Returns the vertical position of an amount in the chart. Above and below the curve, the scale may be compressed,
     * so that amounts there are drawn closer to the curve.
     */
    placeOf(amount: number): number {
      if (isSqueezedAbove && amount > hi)
        return hi + (SPACE_ABOVE * Math.round(((amount - hi) / gapAbove) * 100)) / 100;
      if (isSqueezedBelow && amount < lo)
        return lo - (SPACE_BELOW * Math.round(((lo - amount) / gapBelow) * 100)) / 100;
      return amount;
    },
  };
}
