interface Point {
  x: number;
  y: number;
}

const slope = (from: Point, to: Point) => (to.y - from.y) / (to.x - from.x);

/**
 * Returns the SVG path of a smooth curve through the points, from left to right. Between two points, the curve never
 * goes above or below them.
 */
export function monotoneCurve(points: readonly Point[]): string {
  if (points.length === 0) return '';
  const slopes = points.slice(1).map((point, index) => slope(points[index], point));
  const tangents = points.map((_, index) => {
    const [before = slopes[index], after = slopes[index - 1]] = [slopes[index - 1], slopes[index]];
    // The curve is flat at each maximum and minimum. At other points, the slope is limited, because a steeper curve
    // would go beyond the next point.
    if (before === undefined || after === undefined || before * after <= 0) return 0;
    const steepest = 3 * Math.min(Math.abs(before), Math.abs(after));
    return Math.sign(before) * Math.min(Math.abs(before + after) / 2, steepest);
  });
  const [first, ...others] = points;
  return others.reduce((path, to, index) => {
    const from = points[index];
    const third = (to.x - from.x) / 3;
    return `${path}C${from.x + third} ${from.y + third * tangents[index]} ${to.x - third} ${to.y - third * tangents[index + 1]} ${to.x} ${to.y}`;
  }, `M${first.x} ${first.y}`);
}
