/*
 * Draws a plain blue card and, over it, a `MetalCard`, on a round backdrop with gold sparkles. The
 * `isPlaying` flag goes unchanged to the four layers, and their `delay` values bring in the
 * backdrop first, then the cards, then the sparkles.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { palette } from '../../../ui/theme/palette';
import { Layer, type SceneProps } from './Layer';

export function MetalCardScene({ isPlaying }: SceneProps) {
  // SVG paints in document order, so moving a layer also changes what it covers. The cards are
  // tilted by -24 and -10 degrees, which keeps the rear card visible behind the front one.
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
        <G transform="rotate(-10 160 170)">
          <MetalCard x={38} y={94} />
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
