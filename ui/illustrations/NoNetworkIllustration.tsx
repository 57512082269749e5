/*
 * Draws two cable ends facing each other across a gap, over a tinted disc, with sparks above and
 * below the gap. The shapes are painted in order, and `Illustration` scales them all to the
 * requested width.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { palette } from '../theme/palette';
import { Illustration, type IllustrationProps } from './Illustration';

/** Draws a plug that is pulled out of its socket. */
export function NoNetworkIllustration(props: IllustrationProps) {
  // The cables come first so that the bodies hide their ends: the left cable stops at x = 84,
  // inside a body that starts at 76. The prongs at y = 106 and 134 are level with the middles of
  // the slots, which start at 101 and 129 and are 10 high.
  return (
    <Illustration {...props}>
      <Circle cx="160" cy="112" r="100" fill={palette.blueTint} />
      <Ellipse cx="160" cy="222" rx="92" ry="7" fill={palette.line} />

      <Path
        d="M0 176C44 176 24 120 66 120H84M320 64C276 64 296 120 254 120H236"
        stroke={palette.deepBlue}
        strokeWidth="9"
        strokeLinecap="round"
      />

      <Path d="M134 106H150M134 134H150" stroke={palette.muted} strokeWidth="7" strokeLinecap="round" />
      <Path
        d="M96 86H120A14 14 0 0 1 134 100V140A14 14 0 0 1 120 154H96A20 20 0 0 1 76 134V106A20 20 0 0 1 96 86Z"
        fill={palette.blue}
      />
      <Path d="M96 102V138" stroke={palette.white} strokeWidth="5" strokeLinecap="round" opacity="0.5" />

      <Path
        d="M200 86H224A20 20 0 0 1 244 106V134A20 20 0 0 1 224 154H200A14 14 0 0 1 186 140V100A14 14 0 0 1 200 86Z"
        fill={palette.blue}
      />
      <Rect x="186" y="101" width="16" height="10" rx="4" fill={palette.ink} />
      <Rect x="186" y="129" width="16" height="10" rx="4" fill={palette.ink} />

      <Path
        d="M168 50V70M144 56L151 73M192 56L185 73M168 190V170M144 184L151 167M192 184L185 167"
        stroke={palette.gold}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Circle cx="50" cy="52" r="5" fill={palette.gold} />
      <Circle cx="272" cy="186" r="4" fill={palette.blue} />
    </Illustration>
  );
}
