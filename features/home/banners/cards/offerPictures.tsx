/*
 * Draws two small pictures as vectors, coloured mostly from the palette. Their shapes are laid out
 * in the units of the viewBox, 72 or 90 to a side, and scaled to the size asked for. Later shapes
 * cover earlier ones, so their order matters: the stripe has to follow the card it lies on, and
 * the hair the head.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../../ui/theme/palette';

/**
 * One number for both width and height. The tag at size 64 is drawn at 64/72, about 0.89 of its
 * own units.
 */
interface OfferPictureProps {
  size: number;
}

/** A price tag. */
export const TagPicture = ({ size }: OfferPictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 72 72" fill="none">
    <Circle cx={36} cy={36} r={36} fill={palette.white} />
    <Path
      d="M20 24a6 6 0 0 1 6-6h13a6 6 0 0 1 4.200 1.800l12 12a6 6 0 0 1 0 8.400l-13 13a6 6 0 0 1-8.400 0l-12-12A6 6 0 0 1 20 37Z"
      fill={palette.blue}
    />
    <Circle cx={30} cy={28} r={4} fill={palette.white} />
    <Path d="M33 43L43 35M35 36h.1M42 42h.1" stroke={palette.gold} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);

/** Somebody who holds up a card. */
export const PersonPicture = ({ size }: OfferPictureProps) => (
  <Svg width={size} height={size} viewBox="0 0 90 90" fill="none">
    <Path d="M14 90C14 66 24 54 42 54S70 66 70 90Z" fill={palette.deepBlue} />
    <Path d="M36 46H48V58Q42 64 36 58Z" fill="#C98A5E" />
    <Circle cx={42} cy={36} r={14} fill="#D99B6C" />
    <Path
      d="M27 36C25 20 36 16 44 18 54 18 58 26 56 35 50 34 46 30 44 26 40 32 33 33 27 36Z"
      fill={palette.ink}
    />
    <Path d="M64 74Q74 66 72 46" stroke="#D99B6C" strokeWidth={8} strokeLinecap="round" />
    <Rect x={58} y={26} width={30} height={20} rx={4} fill={palette.blue} transform="rotate(-12 73 36)" />
    <Path d="M60 35L86 29.500" stroke={palette.gold} strokeWidth={4} />
  </Svg>
);
