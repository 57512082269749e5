/*
 * Draws two people side by side with three gold coins above them, on a tinted arch.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

const { blue, deepBlue, gold, amber, blueTint } = palette;

/**
 * The height is 0.55 of the width, the same ratio as the 200 × 110 view box, so the drawing fills
 * its area: a width of 180 gives a height of 99. Later shapes cover earlier ones, so the hair must
 * follow the heads.
 */
export const FriendsPicture = ({ width = 180 }: { width?: number }) => (
  <Svg width={width} height={width * 0.55} viewBox="0 0 200 110" fill="none">
    <Path d="M10 110C10 30 190 30 190 110Z" fill={blueTint} />
    <Path d="M28 110C28 82 42 72 60 72S92 82 92 110Z" fill={blue} />
    <Circle cx={60} cy={54} r={17} fill="#D99B6C" />
    <Path d="M43 52C42 34 78 34 77 52 68 44 52 44 43 52Z" fill={palette.ink} />
    <Path d="M108 110C108 82 122 72 140 72S172 82 172 110Z" fill={deepBlue} />
    <Circle cx={140} cy={54} r={17} fill="#C98A5E" />
    <Path d="M123 60C116 30 164 30 157 60 154 46 130 46 123 60Z" fill={palette.ink} />
    <Circle cx={100} cy={34} r={13} fill={gold} />
    <Circle cx={100} cy={34} r={8} stroke={amber} strokeWidth={2} />
    <Circle cx={82} cy={14} r={6} fill={gold} />
    <Circle cx={120} cy={12} r={7} fill={gold} />
  </Svg>
);
