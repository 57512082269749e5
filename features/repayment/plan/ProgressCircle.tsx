import Svg, { Circle, Path } from 'react-native-svg';
import { THEME } from '../../../ui/theme/THEME';

interface ProgressCircleProps {
  /** Filled part of the ring, from 0 to 1. */
  percentage: number;
  color: string;
  /** Radius of the ring, not its width. */
  size?: number;
}

/** Shows a ring that fills clockwise from the top. A full ring has a tick. */
export function ProgressCircle({ percentage, color, size = 16 }: ProgressCircleProps) {
  const middle = size + 2.5;
  const round = 2 * Math.PI * size;
  const share = Math.min(1, Math.max(0, percentage));
  const ring = { cx: middle, cy: middle, r: size, strokeWidth: 2.5, fill: 'none' };
  return (
    <Svg width={2 * middle} height={2 * middle}>
      <Circle {...ring} stroke={THEME.bg_grey} />
      {share > 0 && (
        <Circle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[share * round, round]}
          transform={`rotate(-90 ${middle} ${middle})`}
        />
      )}
      {share === 1 && (
        <Path
          d={`M${middle - 0.4 * size} ${middle}L${middle} ${middle + 0.4 * size}L${middle + 0.5 * size} ${middle - 0.3 * size}`}
          stroke={color}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      )}
    </Svg>
  );
}
