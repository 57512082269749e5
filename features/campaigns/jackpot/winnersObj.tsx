/*
 * Draws a gift box and a cup as SVG and exports both under the keys of `winnersObj`. They fill
 * 100% of their parent, so the parent has to set the size.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

/**
 * The ribbon is a bare line without area, so it is visible only through the stroke in the disc's
 * tint.
 */
const Parcel = () => (
  <Svg width="100%" height="100%" viewBox="0 0 48 48" fill="none">
    <Circle cx={24} cy={24} r={23} fill={palette.greenTint} />
    <Rect x={13} y={22} width={22} height={15} rx={2} fill={palette.green} />
    <Path
      d="M11 17H37V23H11ZM24 17V37M24 16C17 15 18 8 24 15C30 8 31 15 24 16Z"
      fill={palette.green}
      stroke={palette.greenTint}
      strokeWidth={2}
    />
  </Svg>
);

/**
 * The path of the handles inherits `fill="none"` from `Svg`.
 */
const Trophy = () => (
  <Svg width="100%" height="100%" viewBox="0 0 48 48" fill="none">
    <Circle cx={24} cy={24} r={23} fill={palette.amberTint} />
    <Path d="M16 12H32V20A8 8 0 0 1 16 20ZM21 35H27V28H21ZM17 35H31V38H17Z" fill={palette.gold} />
    <Path
      d="M16 15H11C11 21 13 23 17 23M32 15H37C37 21 35 23 31 23"
      stroke={palette.amber}
      strokeWidth={2.5}
    />
  </Svg>
);

/** Drawings beside the names of the slot machine's winners. */
export const winnersObj = { parcel: Parcel, trophy: Trophy };
