/*
 * Draws a bank card with a speech bubble over its upper right part, in which four white dots stand
 * for the digits of a code. The props go unchanged to the surrounding illustration, so the caller
 * sets the width, while the shapes keep fixed coordinates. Later shapes are painted over earlier
 * ones, so their order matters.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { palette } from '../../../ui/theme/palette';

export function CodeIllustration(props: IllustrationProps) {
  return (
    <Illustration {...props}>
      <Circle cx="160" cy="120" r="108" fill={palette.blueTint} />
      <Rect x="58" y="92" width="168" height="108" rx="16" fill={palette.deepBlue} />
      <Path d="M58 118H226V138H58Z" fill={palette.ink} />
      <Rect x="76" y="154" width="32" height="24" rx="5" fill={palette.gold} />
      <Path
        d="M150 40H250A18 18 0 0 1 268 58V96A18 18 0 0 1 250 114H186L164 134V114H150A18 18 0 0 1 132 96V58A18 18 0 0 1 150 40Z"
        fill={palette.blue}
        stroke={palette.blueTint}
        strokeWidth="7"
        strokeLinejoin="round"
      />
      {[164, 188, 212, 236].map((x) => (
        <Circle key={x} cx={x} cy="77" r="7" fill={palette.white} />
      ))}
    </Illustration>
  );
}
