import Svg, { Circle } from 'react-native-svg';
import { THEME } from '../../../ui/theme/THEME';

interface DonutProps {
  slices: readonly { amount: number; fill: string }[];
  size: number;
}

/** Of the outer radius. */
const HOLE_RATIO = 0.65;

/** A ring in which each slice takes its share; a grey one where there is nothing to share. */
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
            // The first slice begins at the top. iPhones can't shift a slice by a negative dash offset.
            transform={`rotate(${360 * start - 90} ${size / 2} ${size / 2})`}
          />
        );
      })}
    </Svg>
  );
}
