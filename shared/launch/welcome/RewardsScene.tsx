/*
 * Draws a gift box with a ribbon, three coins above it and a "5x" badge. Position in the markup
 * decides what covers what, while `delay` decides when a layer starts, and the two orders differ
 * on purpose: the coins come before the box in the markup but start after it.
 */
import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';
import { THEME } from '../../../ui/theme/THEME';
import { Layer, type SceneProps } from './Layer';

/**
 * The delays must differ from one another, because the scene also uses them as React keys.
 */
const coins = [
  { x: 84, y: 92, r: 20, delay: 420 },
  { x: 236, y: 76, r: 16, delay: 520 },
  { x: 128, y: 48, r: 13, delay: 620 },
];

export function RewardsScene({ isPlaying }: SceneProps) {
  // A coin's `from` offset is the distance from its final place to the point (160, 190): for the
  // first coin, 160 - 84 = 76 and 190 - 92 = 98. That point lies within the box, which spans y 176
  // to 268 and is painted later, so it hides the coins there.
  return (
    <>
      <Layer isPlaying={isPlaying} from={{ scale: 0.6 }}>
        <Circle cx="160" cy="160" r="140" fill={palette.blueTint} />
        <Ellipse cx="160" cy="274" rx="92" ry="8" fill={palette.ink} opacity="0.1" />
      </Layer>
      {coins.map(({ x, y, r, delay }) => (
        <Layer key={delay} isPlaying={isPlaying} from={{ x: 160 - x, y: 190 - y, scale: 0.5 }} delay={delay}>
          <Circle cx={x} cy={y} r={r} fill={palette.gold} />
          <Circle cx={x} cy={y} r={r * 0.68} stroke={palette.ink} strokeOpacity="0.3" strokeWidth="2" />
        </Layer>
      ))}
      <Layer isPlaying={isPlaying} from={{ y: 60 }} delay={100}>
        <Path d="M84 176H236V254A14 14 0 0 1 222 268H98A14 14 0 0 1 84 254Z" fill={palette.blue} />
        <Rect x="146" y="176" width="28" height="92" fill={palette.gold} />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ y: 30, rotate: -8 }} delay={260}>
        <G transform="rotate(-7 160 160)">
          <Rect x="72" y="144" width="176" height="34" rx="9" fill={palette.deepBlue} />
          <Rect x="146" y="144" width="28" height="34" fill={palette.gold} />
          <Path
            d="M160 144C134 140 118 128 124 114C132 100 154 116 160 144C166 116 188 100 196 114C202 128 186 140 160 144Z"
            stroke={palette.gold}
            strokeWidth="9"
            strokeLinejoin="round"
          />
        </G>
      </Layer>
      <Layer isPlaying={isPlaying} from={{ scale: 0.4 }} delay={700}>
        <G transform="rotate(8 240 160)">
          <Rect
            x="204"
            y="196"
            width="80"
            height="50"
            rx="25"
            fill={palette.ink}
            stroke={palette.white}
            strokeWidth="4"
          />
          <Text
            x="244"
            y="230"
            textAnchor="middle"
            fill={palette.gold}
            fontSize="26"
            fontFamily={THEME.text_mont_font_family_bold}
          >
            5x
          </Text>
        </G>
      </Layer>
    </>
  );
}
