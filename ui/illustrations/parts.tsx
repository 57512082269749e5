import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '../theme/palette';

// Shapes for illustrations. All sizes are in the units of `Illustration`.

/** Draws the coloured disc behind the main object of an illustration. */
export const Ground = ({ fill = palette.blueTint }: { fill?: string }) => (
  <Circle cx="160" cy="120" r="108" fill={fill} />
);

/** Draws sparks at the upper left of an illustration's main object. */
export const Sparks = () => (
  <Path d="M62 60L72 68M52 84H64M84 42L88 53" stroke={palette.gold} strokeWidth="5" strokeLinecap="round" />
);

/** Draws an upright phone with an empty screen. */
export const Phone = ({ x = 106, y = 26, width = 108, height = 188 }) => (
  <>
    <Rect x={x} y={y} width={width} height={height} rx="18" fill={palette.deepBlue} />
    <Rect x={x + 8} y={y + 10} width={width - 16} height={height - 20} rx="10" fill={palette.white} />
  </>
);

const marks = {
  check: { colour: palette.green, path: 'M-14 1L-4 11L15 -9' },
  warning: { colour: palette.red, path: 'M0 -14V3M0 13V13.5' },
  clock: { colour: palette.red, path: 'M0 -13V1L9 7' },
  pause: { colour: palette.amber, path: 'M-6 -10V10M6 -10V10' },
  lock: { colour: palette.deepBlue, path: 'M-8 -2V-8A8 8 0 0 1 8 -8V-2M-12 -2H12V12H-12Z' },
  hidden: {
    colour: palette.deepBlue,
    path: 'M-15 0C-7 -11 7 -11 15 0C7 11 -7 11 -15 0ZM-14 14L14 -14',
  },
};
export type Mark = keyof typeof marks;

/** Draws a round badge at the lower right of an illustration, such as a check mark or a lock. */
export function Badge({ mark, fill = marks[mark].colour }: { mark: Mark; fill?: string }) {
  return (
    <G transform="translate(230 178)">
      <Circle r="33" fill={fill} stroke={palette.white} strokeWidth="6" />
      <Path
        d={marks[mark].path}
        stroke={palette.white}
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
