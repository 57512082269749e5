/*
 * Draws an identity card with a portrait and lines of text, and in the refused state adds an amber
 * ground and a warning badge.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

interface PanPictureProps extends IllustrationProps {
  /** True if the picture shows a warning sign. */
  isRefused?: boolean;
}

export function PanIllustration({ isRefused = false, ...props }: PanPictureProps) {
  // Later shapes cover earlier ones, so the badge has to stay last. The dark band repeats the
  // outline of the card: both run from x 56 to 56 + 208 = 264 with corners of 16, so a change to
  // the card's size or radius must be made in both.
  return (
    <Illustration {...props}>
      <Ground fill={isRefused ? palette.amberTint : undefined} />
      <Rect x="56" y="58" width="208" height="128" rx="16" fill={palette.blue} />
      <Path d="M56 86V74A16 16 0 0 1 72 58H248A16 16 0 0 1 264 74V86Z" fill={palette.deepBlue} />
      <Rect x="74" y="102" width="52" height="62" rx="8" fill={palette.white} />
      <Circle cx="100" cy="124" r="10" fill={palette.blue} />
      <Path d="M82 156C82 144 90 139 100 139S118 144 118 156" fill={palette.blue} />
      <Path d="M144 112H240M144 132H210" stroke={palette.white} strokeWidth="8" strokeLinecap="round" />
      <Path d="M144 154H184" stroke={palette.gold} strokeWidth="8" strokeLinecap="round" />
      {isRefused && <Badge mark="warning" fill={palette.amber} />}
    </Illustration>
  );
}
