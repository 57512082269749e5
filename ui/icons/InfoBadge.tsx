/*
 * Draws an information sign whose dot is a 0.01-unit line, visible because round caps widen it to
 * the stroke.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { THEME } from '../theme/THEME';

export function InfoBadge({ size = 24 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} fill={THEME.waitlist_blue} />
      <Path d="M12 11v6M12 7h.01" stroke={THEME.bg_white} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
