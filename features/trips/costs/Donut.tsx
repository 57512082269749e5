import Svg, { Circle } from 'react-native-svg';
import { THEME } from '../../../ui/theme/THEME';

interface DonutProps {
  slices: readonly { amount: number; fill: string }[];
  size: number;
}

/** Radius of the chart's hole, as a fraction of the chart's radius. */
const HOLE_RATIO = 0.65;

/** Shows amounts as slices of a donut chart. The donut is grey if there are no amounts. */
export function Donut({ slices, size }: DonutProps) {
  const width = (size / 2) * (1 - HOLE_RATIO);
  const radius = (size - width) / 2;
  const round = 2 * Math.PI * radius;
  const parts = slices.filter(({ amount }) => amount > 0);
  const total = parts.reduce((sum, { amount }) => sum + amount, 0);
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };
  let before = 0;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Circle {...ring} stroke={THEME.light_grey} />
      {parts.map(({ amount, fill }) => {
        const start = before;
        before += amount / total;
        return (
          <Circle
            key={start}
            {...ring}
            stroke={fill}
            strokeDasharray={[(amount / total) * round, round]}
            // Rotates each slice to its position in the circle. The first slice starts at the top. `strokeDashoffset`
            // would need negative values for this, which iPhones don't support.
            transform={`rotate(${360 * start - 90} ${size / 2} ${size / 2})`}
          />
        );
      })}
    </Svg>
  );
}
