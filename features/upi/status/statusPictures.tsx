/*
 * Draws the round pictures of the status notices as vector graphics. Each picture hands its shapes
 * to `StatusPicture`, which puts them on a coloured disc. Shapes are painted in the order they are
 * written, so later ones cover earlier ones and reordering them changes the picture.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

const { blue, deepBlue, gold, white, blueTint, redTint, red, amberTint, ink } = palette;

interface StatusPictureProps {
  ground: string;
  size?: number;
  children: ReactNode;
}

/**
 * The view box stays at 132 units whatever `size` is, so shapes are placed on that grid and scale
 * with the picture. At a size of 66, a stroke of 10 units comes out 5 points wide.
 */
const StatusPicture = ({ ground, size = 132, children }: StatusPictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 132 132" fill="none">
    <Circle cx={66} cy={66} r={66} fill={ground} />
    {children}
  </Svg>
);

/**
 * The shackle runs down to 62 while the body starts at 58, so the body, drawn later, hides the
 * shackle's open ends.
 */
export const LockPicture = () => (
  <StatusPicture ground={blueTint}>
    <Path d="M46 62V48A20 20 0 0 1 86 48V62" stroke={deepBlue} strokeWidth={10} />
    <Rect x={34} y={58} width={64} height={48} rx={12} fill={blue} />
    <Circle cx={66} cy={78} r={7} fill={gold} />
    <Path d="M66 80V92" stroke={gold} strokeWidth={6} strokeLinecap="round" />
  </StatusPicture>
);

/**
 * The shield comes after the phone because it overlaps the phone's right edge, and the tick comes
 * last to lie on the shield.
 */
export const PermissionPicture = () => (
  <StatusPicture ground={blueTint}>
    <Rect x={40} y={22} width={44} height={84} rx={10} fill={deepBlue} />
    <Rect x={45} y={32} width={34} height={62} rx={4} fill={white} />
    <Path d="M58 100H66" stroke={white} strokeWidth={3} strokeLinecap="round" />
    <Path d="M82 54L104 62V78C104 92 95 100 82 106C69 100 60 92 60 78V62Z" fill={blue} />
    <Path
      d="M72 79L80 87L93 73"
      stroke={white}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </StatusPicture>
);

export const UpdateIllustration = () => (
  <StatusPicture ground={amberTint}>
    <Rect x={42} y={22} width={48} height={88} rx={10} fill={ink} />
    <Rect x={47} y={32} width={38} height={66} rx={4} fill={white} />
    <Path
      d="M66 46V76M54 65L66 77L78 65M54 87H78"
      stroke={blue}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={94} cy={32} r={10} fill={gold} />
  </StatusPicture>
);

/**
 * Without a `size`, undefined is passed on and the default of 132 in `StatusPicture` applies.
 */
export const FailurePicture = ({ size }: { size?: number }) => (
  <StatusPicture ground={redTint} size={size}>
    <Path d="M18 66H42M90 66H114" stroke={deepBlue} strokeWidth={8} strokeLinecap="round" />
    <Rect x={36} y={50} width={24} height={32} rx={8} fill={blue} />
    <Rect x={74} y={50} width={24} height={32} rx={8} fill={blue} />
    <Path
      d="M67 34V44M52 36L57 46M82 36L77 46M67 98V88M52 96L57 86M82 96L77 86"
      stroke={red}
      strokeWidth={5}
      strokeLinecap="round"
    />
  </StatusPicture>
);
