/*
 * Draws a decorated tree from fixed shapes. Later shapes are painted over earlier ones, so the
 * gold garlands and the balls must come after the green outline to stay visible.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

export const BonanzaTree = () => (
  <Svg width={72} height={84} viewBox="0 0 72 84" fill="none">
    <Path d="M36 6L54 32H46L60 54H50L66 74H6L22 54H12L26 32H18Z" fill={palette.green} />
    <Path d="M30 74H42V84H30Z" fill={palette.amber} />
    <Path d="M26 32L46 42M20 54L52 64" stroke={palette.gold} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={36} cy={6} r={5} fill={palette.gold} />
    <Circle cx={32} cy={50} r={4} fill={palette.white} />
    <Circle cx={24} cy={68} r={4} fill={palette.white} />
  </Svg>
);
