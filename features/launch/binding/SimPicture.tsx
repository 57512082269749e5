/*
 * Draws a tilted SIM card with a round badge that shows the outcome passed as `mark`. The card is
 * the same for each mark; only the badge's colour and symbol change.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Picture, type PictureProps } from '../../../ui/illustrations/Picture';
import { palette } from '../../../ui/theme/palette';

/**
 * Paths are centred on the origin and must fit into the badge's radius of 34. The half-unit line
 * at the end of `failure` becomes a dot through the round line caps.
 */
const marks = {
  success: { fill: palette.green, path: 'M-14 1L-4 11L15 -9' },
  failure: { fill: palette.red, path: 'M0 -15V3M0 14V14.500' },
  secure: { fill: palette.deepBlue, path: 'M-8 -2V-8A8 8 0 0 1 8 -8V-2M-12 -2H12V12H-12Z' },
};

interface SimPictureProps extends PictureProps {
  /**
   * Derived from `marks`, so a new entry there is accepted here at once.
   */
  mark: keyof typeof marks;
}

/** A SIM card, and what became of it. */
export function SimPicture({ mark, width }: SimPictureProps) {
  const { fill, path } = marks[mark];
  // The badge lies outside the rotated group, so it stays upright, and comes after it, so it
  // covers the card's corner.
  return (
    <Picture width={width}>
      <Circle cx="160" cy="112" r="104" fill={palette.blueTint} />
      <Ellipse cx="160" cy="226" rx="72" ry="6" fill={palette.line} />
      <G transform="rotate(-8 160 116)">
        <Path
          d="M118 40H182L218 76V178A16 16 0 0 1 202 194H118A16 16 0 0 1 102 178V56A16 16 0 0 1 118 40Z"
          fill={palette.blue}
        />
        <Rect x="124" y="98" width="72" height="68" rx="12" fill={palette.gold} />
        <Path
          d="M124 121H146V98M124 143H146V166M196 121H174V98M196 143H174V166M146 121H174V143H146Z"
          stroke={palette.ink}
          strokeOpacity="0.5"
          strokeWidth="3"
        />
      </G>
      <G transform="translate(222 172)">
        <Circle r="34" fill={fill} stroke={palette.white} strokeWidth="6" />
        <Path d={path} stroke={palette.white} strokeWidth="6" strokeLinecap="round" strokeLinejoin="round" />
      </G>
      <Path
        d="M62 60L72 68M52 84H64M84 42L88 53"
        stroke={palette.gold}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Circle cx="268" cy="66" r="5" fill={palette.blue} />
    </Picture>
  );
}
