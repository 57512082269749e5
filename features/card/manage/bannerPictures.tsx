/*
 * Holds the round 72-unit pictures for banners, drawn as vectors in palette colours. SVG paints in
 * document order, so the circle in the background has to come first and the badge or shield last.
 * In the picture with switches, each track runs from x = 20 to 38 with a corner radius of 4, which
 * puts the knobs at 24 for off and 34 for on.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

/**
 * `ink` has two roles: the check mark in ControlsPicture and the card itself in TokensPicture.
 */
const { ink, blue, deepBlue, gold, white, blueTint, greenTint, green } = palette;

/** A card with its switches. */
export const ControlsPicture = () => (
  <Svg width={72} height={72} viewBox="0 0 72 72" fill="none">
    <Circle cx={36} cy={36} r={36} fill={blueTint} />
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
  </Svg>
);

/** A shield that stands before a card. */
export const TokensPicture = () => (
  <Svg width={72} height={72} viewBox="0 0 72 72" fill="none">
    <Circle cx={36} cy={36} r={36} fill={greenTint} />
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
  </Svg>
);
