/*
 * Draws a sleeping card at night, with a moon, stars and two letters Z, for the page about unused
 * cards. Size and other props go straight to Illustration.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { palette } from '../../../ui/theme/palette';

const { blue, deepBlue, gold, white, ink } = palette;

/**
 * The card spans 72 to 248 across and 84 to 196 down, so the rotation by -7 degrees turns it
 * around its own centre, 160/140. The face is inside the group and tilts with it, while the shadow
 * and the letters stay level.
 */
export const DormantIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ellipse cx={160} cy={210} rx={100} ry={8} fill={ink} opacity={0.25} />
    <Path d="M236 30A34 34 0 1 0 270 76A27 27 0 0 1 236 30Z" fill={gold} />
    <Circle cx={60} cy={46} r={4} fill={white} />
    <Circle cx={104} cy={26} r={3} fill={white} opacity={0.7} />
    <Circle cx={290} cy={130} r={3} fill={white} opacity={0.7} />
    <G transform="rotate(-7 160 140)">
      <Rect x={72} y={84} width={176} height={112} rx={14} fill={blue} />
      <Path d="M72 108H248V128H72Z" fill={deepBlue} />
      <Path
        d="M118 152Q126 160 134 152M176 152Q184 160 192 152"
        stroke={white}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M148 174H162" stroke={white} strokeWidth={5} strokeLinecap="round" />
    </G>
    <Path
      d="M150 52H166L150 70H166M178 26H189L178 39H189"
      stroke={white}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Illustration>
);
