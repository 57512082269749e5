/*
 * Draws a round face for a mood in a 64 by 64 coordinate system, which the view box scales to the
 * requested size.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';
import type { Mood } from './getEmojiAndColor';

/**
 * In SVG, y grows downwards. The red mouth's control point (32) lies above its ends (44), which
 * gives a frown, and the green one's (54) lies below them (37), a smile.
 */
const faces: Record<Mood, { fill: string; ink: string; mouth: string }> = {
  red: { fill: palette.redTint, ink: palette.red, mouth: 'M20 44Q32 32 44 44' },
  yellow: { fill: palette.gold, ink: palette.ink, mouth: 'M21 41H43' },
  green: { fill: palette.green, ink: palette.white, mouth: 'M19 37Q32 54 45 37' },
};

export function MoodFace({ mood, size }: { mood: Mood; size: number }) {
  const { fill, ink, mouth } = faces[mood];
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" fill="none">
      <Circle cx="32" cy="32" r="30" fill={fill} />
      <Circle cx="22" cy="26" r="4" fill={ink} />
      <Circle cx="42" cy="26" r="4" fill={ink} />
      <Path d={mouth} stroke={ink} strokeWidth="4.5" strokeLinecap="round" />
    </Svg>
  );
}
