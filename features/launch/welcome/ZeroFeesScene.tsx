/*
 * Draws a paper receipt with two zero amounts and a round tick over its corner. The backdrop and
 * the paper come first, then the rows one after another, and the tick at 800, after the last row.
 */
import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';
import { Layer, type SceneProps } from '../../../shared/launch/welcome/Layer';
import { palette } from '../../../ui/theme/palette';
import { THEME } from '../../../ui/theme/THEME';

/**
 * `y` places the row and is its React key, so it must be unique. The index sets the delay: 420 for
 * the first row and 580 for the second. A third would start at 740, still before the tick.
 */
const rows = [
  { y: 142, width: 62 },
  { y: 178, width: 48 },
];

export function ZeroFeesScene({ isPlaying }: SceneProps) {
  // The paper's lower edge is a zigzag of eight steps of 20.5, which add up to its width of 164,
  // from 242 back to 78.
  return (
    <>
      <Layer isPlaying={isPlaying} from={{ scale: 0.6 }}>
        <Circle cx="160" cy="160" r="140" fill={palette.blueTint} />
        <Ellipse cx="160" cy="286" rx="80" ry="7" fill={palette.ink} opacity="0.1" />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ y: 100 }} delay={100}>
        <Path
          d="M78 56A16 16 0 0 1 94 40H226A16 16 0 0 1 242 56V270L221.500 256L201 270L180.500 256L160 270L139.500 256L119 270L98.500 256L78 270Z"
          fill={palette.white}
        />
        <Rect x="98" y="64" width="80" height="9" rx="4.500" fill={palette.ink} />
        <Rect x="98" y="84" width="48" height="6" rx="3" fill={palette.line} />
        <Path d="M98 112H222" stroke={palette.line} strokeWidth="2" strokeDasharray="5 5" />
      </Layer>
      {rows.map(({ y, width }, index) => (
        <Layer key={y} isPlaying={isPlaying} from={{ x: 40 }} delay={420 + index * 160}>
          <Rect x="98" y={y - 7} width={width} height="8" rx="4" fill={palette.line} />
          <Text
            x="222"
            y={y + 4}
            textAnchor="end"
            fill={palette.green}
            fontSize="22"
            fontFamily={THEME.text_mont_font_family_bold}
          >
            ₹0
          </Text>
        </Layer>
      ))}
      <Layer isPlaying={isPlaying} from={{ scale: 0.4, rotate: -30 }} delay={800}>
        <G transform="rotate(-8 238 244)">
          <Circle cx="238" cy="244" r="38" fill={palette.blue} stroke={palette.white} strokeWidth="5" />
          <Path
            d="M221 245L233 257L256 232"
            stroke={palette.white}
            strokeWidth="7"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      </Layer>
    </>
  );
}
