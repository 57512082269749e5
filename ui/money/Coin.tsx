/*
 * Draws a gold coin with a star. The coordinates refer to the 24 × 24 view box, so `size` scales
 * the whole picture, line widths included.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../theme/palette';

export const Coin = ({ size = 16 }: { size?: number | '100%' }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={11} fill={palette.gold} />
    <Circle cx={12} cy={12} r={8} stroke={palette.amber} strokeWidth={1.5} />
    <Path
      d="M12 7.500l1.400 3 3.200.400-2.400 2.200.600 3.200-2.800-1.600-2.800 1.600.600-3.200-2.400-2.200 3.200-.400Z"
      fill={palette.amber}
    />
  </Svg>
);
