/*
 * Draws an identity card on a round ground, with every shape placed by hand, and puts a warning
 * sign over its corner if the card is refused.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Picture, type PictureProps } from '../../../ui/illustrations/Picture';
import { palette } from '../../../ui/theme/palette';

interface PanPictureProps extends PictureProps {
  /** The card is somebody else's. */
  isRefused?: boolean;
}

/** An identity card. */
export function PanPicture({ isRefused = false, ...props }: PanPictureProps) {
  // The sign comes last so that it covers the card. Its circle reaches from x 222 to 282 and so
  // passes the card's right edge at 52 + 208 = 260, with a white stroke to set it apart. The tiny
  // line from 191 to 191.5 becomes the dot of the exclamation mark through its round caps.
  return (
    <Picture {...props}>
      <Circle cx="160" cy="120" r="108" fill={isRefused ? palette.amberTint : palette.blueTint} />
      <Rect x="52" y="62" width="208" height="128" rx="16" fill={palette.blue} />
      <Path d="M52 90V78A16 16 0 0 1 68 62H244A16 16 0 0 1 260 78V90Z" fill={palette.deepBlue} />
      <Rect x="70" y="106" width="52" height="62" rx="8" fill={palette.white} />
      <Circle cx="96" cy="128" r="10" fill={palette.blue} />
      <Path d="M78 160C78 148 86 143 96 143S114 148 114 160" fill={palette.blue} />
      <Path d="M140 116H236M140 136H206" stroke={palette.white} strokeWidth="8" strokeLinecap="round" />
      <Path d="M140 158H180" stroke={palette.gold} strokeWidth="8" strokeLinecap="round" />
      {isRefused && (
        <>
          <Circle cx="252" cy="178" r="30" fill={palette.amber} stroke={palette.white} strokeWidth="7" />
          <Path d="M252 164V180M252 191V191.5" stroke={palette.white} strokeWidth="7" strokeLinecap="round" />
        </>
      )}
    </Picture>
  );
}
