/*
 * Draws a phone that shows a score gauge and a button, with a round download badge at its side.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Ground, Phone } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function ScoreAppIllustration(props: IllustrationProps) {
  // The gold and green arcs have a radius of 34 around the point 160, 104. The needle starts at
  // that point and the small dot covers its end, so all four must move together. The blue bar
  // shares this middle, as 126 + 68 / 2 = 160. The badge and its arrow come after the phone in
  // order to cover it.
  return (
    <Illustration {...props}>
      <Ground />
      <Phone x={104} y={16} width={112} height={208} />
      <Path d="M126 104A34 34 0 0 1 143 74.6" stroke={palette.gold} strokeWidth="10" strokeLinecap="round" />
      <Path d="M151 71A34 34 0 0 1 194 104" stroke={palette.green} strokeWidth="10" strokeLinecap="round" />
      <Path d="M160 104L177 86" stroke={palette.ink} strokeWidth="6" strokeLinecap="round" />
      <Circle cx="160" cy="104" r="6" fill={palette.ink} />
      <Path d="M130 134H190M140 150H180" stroke={palette.line} strokeWidth="8" strokeLinecap="round" />
      <Rect x="126" y="176" width="68" height="22" rx="11" fill={palette.blue} />
      <Circle cx="226" cy="150" r="26" fill={palette.gold} stroke={palette.white} strokeWidth="6" />
      <Path
        d="M226 138V160M217 152L226 161L235 152"
        stroke={palette.ink}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="68" cy="68" r="6" fill={palette.gold} />
      <Circle cx="258" cy="58" r="4" fill={palette.blue} />
    </Illustration>
  );
}
