interface Range {
  /** Amounts on the curve. */
  dataArray: readonly number[];
  /** Lowest and highest amount in the chart, including markers that aren't on the curve. */
  yMin: number;
  yMax: number;
  nullGraph?: boolean;
}

/**
 * Heights of the compressed parts of the scale below and above the curve. 60 means that the part is as high as ₹ 60 on
 * the curve.
 */
const SPACE_BELOW = 60;
const SPACE_ABOVE = 80;

/**
 * Calculates the vertical scale of a chart. If an amount is far above or below the curve, for example a large refund,
 * the space between them is compressed, because the curve would otherwise look flat.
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
