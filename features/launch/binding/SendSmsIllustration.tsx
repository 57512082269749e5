/*
 * Draws a phone with a message bubble, a text field and a highlighted send button. The operating
 * system decides the colour of the bubble and button and the shape of the arrow; the rest is the
 * same on both.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { os } from '../../../platform/os';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { palette } from '../../../ui/theme/palette';

/**
 * Both arrows are drawn around the origin, because their group is moved to the button's centre.
 * Android's is a closed shape to be filled, while the one for iOS consists of open lines that need
 * a thick stroke.
 */
const arrows = { android: 'M-10 -9L12 0L-10 9L-6 0Z', ios: 'M0 9V-9M-8 -1L0 -9L8 -1' };

/** Illustration of the phone's SMS app, with the send button of Android or iOS. */
export function SendSmsIllustration(props: IllustrationProps) {
  const isIos = os.name === 'ios';
  // Later shapes cover earlier ones. The text field spans y 184 to 224, so its middle is 204, the
  // y of the button's group. Move both together.
  return (
    <Illustration {...props}>
      <Path d="M60 240V44A28 28 0 0 1 88 16H232A28 28 0 0 1 260 44V240Z" fill={palette.ink} />
      <Path d="M68 240V46A22 22 0 0 1 90 24H230A22 22 0 0 1 252 46V240Z" fill={palette.white} />
      <Rect x="138" y="32" width="44" height="8" rx="4" fill={palette.ink} />
      <Rect x="124" y="56" width="72" height="8" rx="4" fill={palette.line} />
      <Path
        d="M120 84H224A14 14 0 0 1 238 98V142L222 130H120A14 14 0 0 1 106 116V98A14 14 0 0 1 120 84Z"
        fill={isIos ? palette.green : palette.blue}
      />
      <Path
        d="M122 100H208M122 114H176"
        stroke={palette.white}
        strokeOpacity="0.8"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Rect x="80" y="184" width="160" height="40" rx="20" fill={palette.ground} stroke={palette.line} />
      <Path
        d="M98 204H168"
        stroke={palette.muted}
        strokeOpacity="0.5"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <G transform="translate(220 204)">
        <Circle r="25" fill={palette.gold} fillOpacity="0.4" />
        <Circle r="17" fill={isIos ? palette.green : palette.blue} />
        <Path
          d={arrows[os.name]}
          fill={isIos ? undefined : palette.white}
          stroke={palette.white}
          strokeWidth={isIos ? 3.5 : 1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Illustration>
  );
}
