interface Range {
  /** The amounts of the curve. */
  dataArray: readonly number[];
  /** What has to find a place beside them. */
  yMin: number;
  yMax: number;
  nullGraph?: boolean;
}

/** What lies far outside the curve gets a band of this many rupees below or above it. */
const SPACE_BELOW = 60;
const SPACE_ABOVE = 80;

/**
 * The heights of a chart on which one large refund doesn't press the spends flat: where it would, the part of the axis
 * outside them is squeezed.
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
    /** Where an amount stands, as an amount on the curve's own scale. */
    placeOf(amount: number): number {
      if (isSqueezedAbove && amount > hi)
        return hi + (SPACE_ABOVE * Math.round(((amount - hi) / gapAbove) * 100)) / 100;
      if (isSqueezedBelow && amount < lo)
        return lo - (SPACE_BELOW * Math.round(((lo - amount) / gapBelow) * 100)) / 100;
      return amount;
    },
  };
}
