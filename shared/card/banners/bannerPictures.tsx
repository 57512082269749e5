/*
 * Draws the round banner illustrations as inline vector graphics. Each picture passes its shapes
 * to a shared frame, which supplies the size, the coordinate system and a coloured disc. Later
 * shapes cover earlier ones, so the order of the elements is part of each drawing.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

const { ink, blue, deepBlue, gold, white, blueTint, green, greenTint, amberTint, slate, muted } = palette;

/**
 * The disc has radius 36 around the point (36, 36), so it touches all four edges of the 72-unit
 * box. `fill="none"` is inherited by the children. Without it, shapes that only set a stroke would
 * be filled black.
 */
const BannerPicture = ({ ground, children }: { ground: string; children: ReactNode }) => (
  <Svg width={72} height={72} viewBox="0 0 72 72" fill="none">
    <Circle cx={36} cy={36} r={36} fill={ground} />
    {children}
  </Svg>
);

/**
 * The white area is inset by 5 units on each side of the green box, which leaves an even frame.
 * The feet come first, so that the box hides their upper ends.
 */
export const DepositIllustration = () => (
  <BannerPicture ground={greenTint}>
    <Path d="M23 55V59M49 55V59" stroke={ink} strokeWidth={5} strokeLinecap="round" />
    <Rect x={16} y={20} width={40} height={36} rx={7} fill={green} />
    <Rect x={21} y={25} width={30} height={26} rx={4} fill={white} />
    <Circle cx={36} cy={38} r={8} stroke={green} strokeWidth={3.5} />
    <Path d="M36 34V42M32 38H40" stroke={ink} strokeWidth={2.5} strokeLinecap="round" />
    <Circle cx={54} cy={18} r={8} fill={gold} />
    <Path d="M51.5 15.500H56.500M51.5 18H56.500M52 20.500L55.5 23" stroke={ink} strokeWidth={1.4} />
  </BannerPicture>
);

/**
 * The blue header repeats the sheet's upper corners with the same radius of 7 and ends flat at y =
 * 30. If the sheet's position or radius changes, this path has to change too.
 */
export const SubscriptionPicture = () => (
  <BannerPicture ground={blueTint}>
    <Rect x={17} y={19} width={38} height={36} rx={7} fill={white} />
    <Path d="M17 26A7 7 0 0 1 24 19H48A7 7 0 0 1 55 26V30H17Z" fill={blue} />
    <Path d="M26 15V22M46 15V22" stroke={deepBlue} strokeWidth={4} strokeLinecap="round" />
    <Path d="M29 44A7.5 7.5 0 1 0 32 37" stroke={blue} strokeWidth={3.5} strokeLinecap="round" />
    <Path d="M33.5 32.500L29 37.500L35 40.5" stroke={blue} strokeWidth={3} strokeLinejoin="round" />
    <Circle cx={55} cy={52} r={7} fill={gold} />
    <Path d="M52 52L54.5 54.500L58.5 50" stroke={ink} strokeWidth={2} strokeLinecap="round" />
  </BannerPicture>
);

/**
 * The middle figure follows the outer two and overlaps them. Shoulders are half circles: the outer
 * ones span 24 units with radius 12, the middle one 30 units with radius 15.
 */
export const FamilyPicture = () => (
  <BannerPicture ground={blueTint}>
    <Circle cx={22} cy={27} r={7} fill={blue} />
    <Circle cx={50} cy={27} r={7} fill={blue} />
    <Path d="M10 50A12 12 0 0 1 34 50ZM38 50A12 12 0 0 1 62 50Z" fill={blue} />
    <Circle cx={36} cy={24} r={8} fill={deepBlue} />
    <Path d="M21 52A15 15 0 0 1 51 52Z" fill={deepBlue} />
    <Rect x={22} y={45} width={28} height={18} rx={4} fill={white} />
    <Path d="M22 50H50" stroke={gold} strokeWidth={4} />
    <Path d="M26 58H34" stroke={muted} strokeWidth={2.5} strokeLinecap="round" />
  </BannerPicture>
);

/**
 * The slate and ink rectangles and the gold chip share one rotation, so they tilt together. The
 * slate one is shifted by one unit left and two down, so that it shows as the card's edge.
 */
export const MetalCardPicture = () => (
  <BannerPicture ground={amberTint}>
    <Rect x={12} y={24} width={46} height={30} rx={5} fill={slate} transform="rotate(-10 36 36)" />
    <Path d="M17 27L35 24L24 56L21 54Z" fill={white} opacity={0.16} />
    <Rect x={13} y={22} width={46} height={30} rx={5} fill={ink} transform="rotate(-10 36 36)" />
    <Rect x={20} y={33} width={9} height={7} rx={2} fill={gold} transform="rotate(-10 36 36)" />
    <Path d="M24 49L40 46" stroke={white} strokeWidth={2.5} strokeLinecap="round" opacity={0.7} />
    <Path d="M55 12C56 17 58 19 63 20C58 21 56 23 55 28C54 23 52 21 47 20C52 19 54 17 55 12Z" fill={gold} />
  </BannerPicture>
);

/**
 * The curved lines meet at (34, 20) and (34, 60), the top and bottom of the globe. The straight
 * lines stay inside it: at y = 30 the globe reaches from about 16.7 to 51.3, and the line from 18
 * to 50. The plane's outline has the disc's colour, which separates it from the globe.
 */
export const TravelPicture = () => (
  <BannerPicture ground={blueTint}>
    <Circle cx={34} cy={40} r={20} fill={blue} />
    <Path
      d="M34 20C24 31 24 49 34 60M34 20C44 31 44 49 34 60M14.5 40H53.500M18 30H50M18 50H50"
      stroke={white}
      strokeWidth={1.8}
      opacity={0.6}
    />
    <Path
      d="M64 9C61 7 57 9 54 12L49 17L33 12L30 15L43 23L36 30L30 29L28 31L35 35L39 42L41 40L40 34L47 27L55 40L58 37L53 21L58 16C61 13 66 11 64 9Z"
      fill={deepBlue}
      stroke={blueTint}
      strokeWidth={1.5}
    />
    <Circle cx={14} cy={20} r={4} fill={gold} />
  </BannerPicture>
);

/**
 * The knobs show one switch on and one off. Both tracks run from x = 20 to 38, and each knob sits
 * 4 units from an end, at 34 and at 24.
 */
export const ControlsPicture = () => (
  <BannerPicture ground={blueTint}>
    <Rect x={14} y={20} width={44} height={32} rx={6} fill={deepBlue} />
    <Rect x={20} y={27} width={18} height={8} rx={4} fill={blue} />
    <Circle cx={34} cy={31} r={3} fill={white} />
    <Rect x={20} y={38} width={18} height={8} rx={4} fill={white} fillOpacity={0.35} />
    <Circle cx={24} cy={42} r={3} fill={white} />
    <Circle cx={50} cy={44} r={10} fill={gold} />
    <Path
      d="M46 44L49 47L54 41"
      stroke={ink}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BannerPicture>
);

/**
 * The shield comes after the card and covers its right edge. It is symmetric around x = 46,
 * reaching 13 units to each side.
 */
export const TokensPicture = () => (
  <BannerPicture ground={greenTint}>
    <Rect x={12} y={22} width={42} height={28} rx={6} fill={ink} />
    <Path d="M12 30H54" stroke={gold} strokeWidth={4} />
    <Path d="M46 28L59 33V42C59 50 53 55 46 58C39 55 33 50 33 42V33Z" fill={green} />
    <Path
      d="M40 43L45 48L53 38"
      stroke={white}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BannerPicture>
);

/**
 * The green note overlaps the card by two units, from y = 34 to 36, so the two look stacked.
 */
export const CashPicture = () => (
  <BannerPicture ground={greenTint}>
    <Rect x={12} y={34} width={36} height={24} rx={5} fill={deepBlue} />
    <Path d="M12 41H48" stroke={gold} strokeWidth={4} />
    <Rect x={24} y={14} width={38} height={22} rx={4} fill={green} />
    <Circle cx={43} cy={25} r={6.5} fill={white} />
    <Path d="M40.500 22H45.500M40.500 24.500H45.500M41 27L44.500 29.500" stroke={green} strokeWidth={1.4} />
    <Path d="M54 42V56M48 50L54 56L60 50" stroke={ink} strokeWidth={3} strokeLinecap="round" />
  </BannerPicture>
);

/**
 * The gold ring has no fill and stays hollow. Its lower edge is at 45 + 7 = 52, where the key's
 * shaft starts, so both have to move together.
 */
export const RentPicture = () => (
  <BannerPicture ground={amberTint}>
    <Path
      d="M13 36L34 17L55 36"
      stroke={deepBlue}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M19 36L34 22L49 36V56H19Z" fill={white} />
    <Rect x={29} y={41} width={10} height={15} rx={2} fill={blue} />
    <Circle cx={55} cy={45} r={7} stroke={gold} strokeWidth={4} />
    <Path d="M55 52V64M55 58H60M55 63H59" stroke={gold} strokeWidth={4} strokeLinecap="round" />
  </BannerPicture>
);
