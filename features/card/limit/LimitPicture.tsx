/*
 * Draws the decoration of the offer card: three rising bars, a gold coin with a rupee sign and a
 * gold line.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

const { white, gold, ink } = palette;

/**
 * The shapes use the coordinates of the 88 × 88 `viewBox`, so `size` scales the picture without
 * changing them. The bars share a baseline at 82 (58 + 24, 44 + 38 and 32 + 50). Later shapes are
 * painted over earlier ones, so the sign has to follow the coin.
 */
export const LimitPicture = ({ size = 88 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 88 88" fill="none">
    <Rect x={6} y={58} width={18} height={24} rx={5} fill={white} opacity={0.3} />
    <Rect x={30} y={44} width={18} height={38} rx={5} fill={white} opacity={0.55} />
    <Rect x={54} y={32} width={18} height={50} rx={5} fill={white} opacity={0.9} />
    <Circle cx={63} cy={15} r={13} fill={gold} />
    <Path
      d="M58 10H68M58 14.500H68M59 10C66 10 66 18 59 18L66 23"
      stroke={ink}
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M8 42L26 26L34 32" stroke={gold} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
