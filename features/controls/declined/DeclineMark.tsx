/*
 * Draws a payment card with a round badge over its lower right corner, whose colour and symbol
 * depend on `badge`.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

/**
 * Paths are placed for the circle centred at 45, 42. The alert's second stroke is just 0.1 long;
 * the round line caps turn it into a dot.
 */
const badges = {
  alert: { color: palette.red, path: 'M45 35V43M45 48V48.1' },
  reassurance: { color: palette.green, path: 'M40 42L44 46L51 38' },
};

export const DeclineMark = ({ badge }: { badge: keyof typeof badges }) => (
  <Svg width={60} height={60} viewBox="0 0 60 60" fill="none">
    <Rect x="3" y="12" width="48" height="33" rx="6" fill={palette.blue} />
    <Path d="M3 20H51V27H3Z" fill={palette.deepBlue} />
    <Path d="M10 36H22" stroke={palette.white} strokeWidth="3" strokeLinecap="round" />
    <Circle cx="45" cy="42" r="12" fill={badges[badge].color} stroke={palette.white} strokeWidth="3" />
    <Path
      d={badges[badge].path}
      stroke={palette.white}
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
