/*
 * Draws a phone with a shield in front of it that carries four PIN dots.
 */
import { Circle, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Ground, Phone } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function PinIllustration(props: IllustrationProps) {
  // The shield follows the phone so that it lies on top. Its middle is at x 190, and the dots are
  // spread evenly around it: (165 + 182 + 198 + 215) / 4 = 190. Move the shield, the dots and the
  // gold line together.
  return (
    <Illustration {...props}>
      <Ground />
      <Phone x={96} />
      <Path d="M122 70H178M122 86H158" stroke={palette.line} strokeWidth="8" strokeLinecap="round" />
      <Path
        d="M190 92L240 110V150C240 182 219 203 190 214C161 203 140 182 140 150V110Z"
        fill={palette.blue}
        stroke={palette.blueTint}
        strokeWidth="7"
        strokeLinejoin="round"
      />
      {[165, 182, 198, 215].map((x) => (
        <Circle key={x} cx={x} cy="151" r="6" fill={palette.white} />
      ))}
      <Path d="M168 176H212" stroke={palette.gold} strokeWidth="5" strokeLinecap="round" />
      <Circle cx="62" cy="60" r="6" fill={palette.gold} />
      <Circle cx="266" cy="72" r="4" fill={palette.blue} />
    </Illustration>
  );
}
