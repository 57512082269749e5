/*
 * Draws two card pictures as SVG, each layered inside a shared `Illustration` frame that receives
 * the caller's props. Elements paint in source order, so moving one changes what covers what.
 */
import { Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Ground, Phone, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

/**
 * Every coordinate is offset from `x` and `y`, so the tile moves as one piece. With x=136, the
 * left squares start at 144 and the right ones at 164.
 */
const Code = ({ x, y }: { x: number; y: number }) => (
  <>
    <Rect x={x} y={y} width="48" height="48" rx="6" fill={palette.white} />
    <Path
      d={`M${x + 8} ${y + 8}h12v12h-12zM${x + 28} ${y + 8}h12v12h-12zM${x + 8} ${y + 28}h12v12h-12zM${x + 28} ${y + 28}h5v5h-5zM${x + 35} ${y + 35}h5v5h-5z`}
      fill={palette.ink}
    />
  </>
);

export const KitIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Sparks />
    <Rect x="96" y="48" width="128" height="84" rx="10" fill={palette.deepBlue} />
    <Rect x="110" y="64" width="24" height="18" rx="4" fill={palette.gold} />
    <Path d="M76 104h168v84a12 12 0 0 1-12 12H88a12 12 0 0 1-12-12z" fill={palette.blue} />
    <Path d="M76 104l84 56 84-56" stroke={palette.white} strokeWidth="5" strokeLinejoin="round" />
  </Illustration>
);

/**
 * The tile spans y=94 to 142, so the gold line at 118 crosses its middle.
 */
export const ScanIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Phone />
    <Rect x="128" y="72" width="64" height="92" rx="8" fill={palette.blue} />
    <Code x={136} y={94} />
    <Path d="M112 118h96" stroke={palette.gold} strokeWidth="5" strokeLinecap="round" />
  </Illustration>
);
