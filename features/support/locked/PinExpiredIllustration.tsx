/*
 * Draws a phone with two text lines and a tinted box of four dots, marked with a clock badge. SVG
 * paints in source order, so the box has to precede the dots, which are centred on it at x = 160.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, Phone, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function PinExpiredIllustration(props: IllustrationProps) {
  return (
    <Illustration {...props}>
      <Ground />
      <Sparks />
      <Phone />
      <Path d="M136 66H184M146 82H174" stroke={palette.line} strokeWidth="7" strokeLinecap="round" />
      <Rect x="122" y="104" width="76" height="32" rx="10" fill={palette.blueTint} />
      {[136, 152, 168, 184].map((x) => (
        <Circle key={x} cx={x} cy="120" r="5" fill={palette.blue} />
      ))}
      <Badge mark="clock" />
    </Illustration>
  );
}
