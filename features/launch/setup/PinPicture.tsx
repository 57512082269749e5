/*
 * Draws the phone, its screen and the shield from plain shapes, in an order that puts the shield
 * in front.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Picture, type PictureProps } from '../../../ui/illustrations/Picture';
import { palette } from '../../../ui/theme/palette';

/** A phone behind a shield. */
export function PinPicture(props: PictureProps) {
  // The white screen sits inside the dark body with a border of 8 at the sides and 10 at the top
  // and bottom. The shield spans x 140 to 240 and so sticks out past the phone's right edge at 98
  // + 104 = 202.
  return (
    <Picture {...props}>
      <Circle cx="160" cy="120" r="108" fill={palette.blueTint} />
      <Rect x="98" y="28" width="104" height="184" rx="18" fill={palette.deepBlue} />
      <Rect x="106" y="38" width="88" height="164" rx="10" fill={palette.white} />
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
    </Picture>
  );
}
