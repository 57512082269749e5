/*
 * Draws a clock face with a padlock over its lower right, on a tinted disc. The padlock comes
 * after the clock because later shapes cover earlier ones.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../theme/palette';
import { Illustration, type IllustrationProps } from './Illustration';

/** Draws a clock and a lock. */
export function SessionExpiredIllustration({ width = 200 }: IllustrationProps) {
  // The default of 200 replaces the screen-based width of `Illustration` and gives a height of
  // 150. The shackle ends at y = 162, so the lock's body, which starts at 158, must follow it to
  // hide the ends.
  return (
    <Illustration width={width}>
      <Circle cx="160" cy="120" r="112" fill={palette.blueTint} />
      <Circle cx="150" cy="112" r="72" fill={palette.white} stroke={palette.blue} strokeWidth="12" />
      <Path
        d="M150 58V66M150 158V166M96 112H104M196 112H204"
        stroke={palette.muted}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Path d="M150 112V76M150 112L126 126" stroke={palette.ink} strokeWidth="8" strokeLinecap="round" />
      <Circle cx="150" cy="112" r="7" fill={palette.gold} />

      <Path d="M196 162V146A20 20 0 0 1 236 146V162" stroke={palette.deepBlue} strokeWidth="10" />
      <Rect
        x="178"
        y="158"
        width="76"
        height="60"
        rx="14"
        fill={palette.deepBlue}
        stroke={palette.blueTint}
        strokeWidth="6"
      />
      <Circle cx="216" cy="183" r="7" fill={palette.gold} />
      <Path d="M216 186V199" stroke={palette.gold} strokeWidth="5" strokeLinecap="round" />
    </Illustration>
  );
}
