/*
 * Draws a picture from SVG shapes in four layers and hands each one a starting pose, and from the
 * second on a delay. The layers run from back to front, a round backdrop, a plain tilted card, the
 * metal card and some sparkles, and their delays grow in the same order: none, 100, 220 and 650.
 * The scene keeps no state, and `isPlaying` goes unchanged to every layer.
 */
import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { wordMarks } from '../../../ui/branding/wordMarks';
import { palette } from '../../../ui/theme/palette';
import { Layer, type SceneProps } from './Layer';

/** A card of dark metal, with another one behind it. */
export function MetalCardScene({ isPlaying }: SceneProps) {
  // SVG paints later shapes over earlier ones, so the order here decides what covers what. The
  // front card's rim is inset by 1 on each side with a corner of 17 instead of 18, which keeps it
  // parallel to the edge. In the dotted line, round caps turn each dash of 1 into a dot 7 long; a
  // stretch of 36 with a period of 11 holds four of them. Shapes with only a stroke inherit their
  // fill, and SVG's default is black. The gradient's `id` has to match `url(#metal)`.
  return (
    <>
      <Layer isPlaying={isPlaying} from={{ scale: 0.6 }}>
        <Circle cx="160" cy="160" r="140" fill={palette.blueTint} />
        <Ellipse cx="160" cy="282" rx="96" ry="8" fill={palette.ink} opacity="0.1" />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ x: -60, rotate: -20 }} delay={100}>
        <G transform="rotate(-24 160 160)">
          <Rect x="46" y="82" width="228" height="144" rx="16" fill={palette.blue} />
          <Rect x="46" y="106" width="228" height="26" fill={palette.deepBlue} />
        </G>
      </Layer>
      <Layer isPlaying={isPlaying} from={{ y: 90, rotate: 16 }} delay={220}>
        <Defs>
          <LinearGradient id="metal" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={palette.body} />
            <Stop offset="0.35" stopColor={palette.ink} />
            <Stop offset="0.55" stopColor={palette.slate} />
            <Stop offset="0.75" stopColor={palette.ink} />
            <Stop offset="1" stopColor={palette.body} />
          </LinearGradient>
        </Defs>
        <G transform="rotate(-10 160 170)">
          <Rect x="38" y="94" width="244" height="154" rx="18" fill="url(#metal)" />
          <Rect x="39" y="95" width="242" height="152" rx="17" stroke={palette.white} strokeOpacity="0.24" />
          <Rect x="62" y="146" width="42" height="32" rx="7" fill={palette.gold} />
          <Path d="M62 162H76M90 162H104M76 146V178M90 146V178" stroke={palette.ink} strokeOpacity="0.4" />
          <Path
            d="M116 154a12 12 0 0 1 0 16M123 149a20 20 0 0 1 0 26M130 144a28 28 0 0 1 0 36"
            stroke={palette.white}
            strokeOpacity="0.8"
            strokeWidth="3"
            strokeLinecap="round"
          />
          <G transform="translate(192 110) scale(0.165)">
            <Path d={wordMarks.QUORVEL} fill={palette.white} fillRule="evenodd" />
          </G>
          <Path
            d="M62 216H98M108 216H144M154 216H190"
            stroke={palette.white}
            strokeOpacity="0.56"
            strokeWidth="6"
            strokeLinecap="round"
            strokeDasharray="1 10"
          />
          <Path d="M208 216H240" stroke={palette.white} strokeWidth="6" strokeLinecap="round" />
        </G>
      </Layer>
      <Layer isPlaying={isPlaying} from={{ scale: 0.7 }} delay={650}>
        <Path
          d="M262 52C264 64 268 68 280 70C268 72 264 76 262 88C260 76 256 72 244 70C256 68 260 64 262 52ZM48 206C49 213 52 216 59 217C52 218 49 221 48 228C47 221 44 218 37 217C44 216 47 213 48 206Z"
          fill={palette.gold}
        />
        <Circle cx="292" cy="104" r="4" fill={palette.blue} />
      </Layer>
    </>
  );
}
