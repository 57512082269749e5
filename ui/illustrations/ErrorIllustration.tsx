/*
 * Draws the two halves of a payment card over a tinted disc and a ground shadow, with sparks above
 * the tear. Later shapes cover earlier ones, so the order of the elements matters. The props go
 * unchanged to `Illustration`, which sets the size.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { palette } from '../theme/palette';
import { Illustration, type IllustrationProps } from './Illustration';

/** Draws a card torn in two. */
export function ErrorIllustration(props: IllustrationProps) {
  // The torn edges match: before the transforms, each corner of the right edge lies 14 units right
  // of its partner on the left, for example 164 and 150 at y = 66. Change both edges together,
  // along with the dark bands that follow them. In the right half's transform, the rotation
  // applies first and the shift by (14, 4) second.
  return (
    <Illustration {...props}>
      <Circle cx="160" cy="112" r="100" fill={palette.blueTint} />
      <Ellipse cx="160" cy="214" rx="92" ry="7" fill={palette.line} />

      <G transform="rotate(-9 110 120)">
        <Path
          d="M62 66H150L138 92L154 112L136 136L148 158L140 174H62A14 14 0 0 1 48 160V80A14 14 0 0 1 62 66Z"
          fill={palette.blue}
        />
        <Path d="M48 84H142L138 92L143 100H48Z" fill={palette.deepBlue} />
        <Rect x="64" y="116" width="30" height="23" rx="5" fill={palette.gold} />
        <Path d="M64 127.5H94M79 116V139" stroke={palette.amber} strokeWidth="1.5" opacity="0.6" />
        <Path
          d="M64 157H78M86 157H100M108 157H122"
          stroke={palette.white}
          strokeWidth="5"
          strokeLinecap="round"
        />
      </G>

      <G transform="translate(14 4) rotate(10 210 120)">
        <Path
          d="M164 66H244A14 14 0 0 1 258 80V160A14 14 0 0 1 244 174H154L162 158L150 136L168 112L152 92Z"
          fill={palette.blue}
        />
        <Path d="M156 84H258V100H158L152 92Z" fill={palette.deepBlue} />
        <Path
          d="M212 142Q218 150 212 158M221 137Q231 150 221 163M230 132Q244 150 230 168"
          stroke={palette.white}
          strokeWidth="4"
          strokeLinecap="round"
        />
      </G>

      <Path
        d="M160 20V38M136 28L142 43M184 28L178 43"
        stroke={palette.gold}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Circle cx="52" cy="40" r="5" fill={palette.gold} />
      <Circle cx="278" cy="46" r="4" fill={palette.blue} />
      <Path d="M30 128L38 136M38 128L30 136" stroke={palette.blue} strokeWidth="3" strokeLinecap="round" />
    </Illustration>
  );
}
