/*
 * Draws a picture from plain shapes in the colours of the palette, without an image file.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { palette } from '../theme/palette';

/** Draws an open, empty box. */
export function EmptyListIllustration({ size }: { size: number }) {
  const { blue, blueTint, deepBlue, gold, line, white } = palette;
  // The coordinates belong to a square of 200 × 200 units, which the SVG scales to `size`. Later
  // shapes cover earlier ones, so their order matters. The flaps are drawn twice with the same
  // path: first in opaque white to hide what is behind them, then in blue at a quarter of the
  // opacity, which gives a pale blue.
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200">
      <Circle cx={100} cy={96} r={76} fill={blueTint} />
      <Ellipse cx={100} cy={168} rx={62} ry={7} fill={line} />
      <Path d="M50 92l50-18 50 18-50 18z" fill={deepBlue} />
      <Path d="M50 92l50 18v54l-50-18z" fill={blue} />
      <Path d="M150 92l-50 18v54l50-18z" fill={blue} opacity={0.8} />
      <Path d="M50 92L34 108l50 18 16-16zM150 92l16 16-50 18-16-16z" fill={white} />
      <Path d="M50 92L34 108l50 18 16-16zM150 92l16 16-50 18-16-16z" fill={blue} opacity={0.25} />
      <Rect x={72} y={34} width={36} height={24} rx={5} fill={white} transform="rotate(-14 90 46)" />
      <Path d="M76 44l30-7" stroke={blue} strokeWidth={5} />
      <Circle cx={130} cy={50} r={9} fill={gold} />
    </Svg>
  );
}
