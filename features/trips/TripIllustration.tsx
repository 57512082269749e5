/*
 * Draws a suitcase with a check mark, below a dotted arc that ends in a pointed blue shape. The
 * props go to the shared `Illustration` frame.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../ui/illustrations/Illustration';
import { Ground, Sparks } from '../../ui/illustrations/parts';
import { palette } from '../../ui/theme/palette';

const { deepBlue, blue, white, gold, green } = palette;

/**
 * Later shapes cover earlier ones, so the order matters. The handle reaches down to y = 112, and
 * the case, drawn after it, starts at y = 110 and hides the handle's ends.
 */
export const TripIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Sparks />
    <Path
      d="M64 150C110 70 200 40 262 62"
      stroke={blue}
      strokeWidth={4}
      strokeDasharray="2 12"
      strokeLinecap="round"
    />
    <Path d="M244 34L284 66L268 72L262 90L250 78L226 84L240 66Z" fill={blue} />
    <Path d="M138 112V96A10 10 0 0 1 148 86H178A10 10 0 0 1 188 96V112" stroke={deepBlue} strokeWidth={8} />
    <Rect x={106} y={110} width={114} height={88} rx={14} fill={deepBlue} />
    <Path d="M130 110V198M196 110V198" stroke={white} strokeWidth={5} opacity={0.35} />
    <Circle cx={163} cy={150} r={17} fill={gold} />
    <Path
      d="M155 150L161 156L172 145"
      stroke={deepBlue}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M122 206H138M188 206H204" stroke={green} strokeWidth={10} strokeLinecap="round" />
  </Illustration>
);
