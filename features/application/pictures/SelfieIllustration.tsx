/*
 * Draws a person on a phone inside a dashed, rounded frame, with later shapes painted over earlier
 * ones.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Ground, Phone, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

/**
 * The person and the frame share the centre line x = 160: the frame runs from 128 to 128 + 64 =
 * 192.
 */
export const SelfieIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Ground />
    <Phone />
    <Path d="M132 152c0-24 12-36 28-36s28 12 28 36z" fill={palette.blue} />
    <Circle cx="160" cy="92" r="20" fill={palette.gold} />
    <Rect
      x="128"
      y="60"
      width="64"
      height="94"
      rx="30"
      fill="none"
      stroke={palette.blue}
      strokeWidth="4"
      strokeDasharray="10 8"
    />
    <Sparks />
  </Illustration>
);
