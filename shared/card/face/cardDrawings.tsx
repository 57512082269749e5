/*
 * Vector drawings of the small symbols on the card's front. They have no size of their own but
 * fill their parent, which must therefore have a width and a height.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

const fill = StyleSheet.absoluteFill;

/**
 * The lighter second rectangle covers the upper half, 22 of 44 units, as a highlight below the
 * contact lines.
 */
export const Chip = () => (
  <Svg style={fill} width="100%" height="100%" viewBox="0 0 64 64" fill="none">
    <Rect x={6} y={10} width={52} height={44} rx={9} fill="#D9B565" />
    <Rect x={6} y={10} width={52} height={22} rx={9} fill="#F0D595" fillOpacity={0.7} />
    <Path
      d="M6 25H21M6 39H21M43 25H58M43 39H58M21 10V20M43 10V20M21 54V44M43 54V44M26 20H38a5 5 0 0 1 5 5V39a5 5 0 0 1-5 5H26a5 5 0 0 1-5-5V25a5 5 0 0 1 5-5z"
      stroke="#7A5A1C"
      strokeOpacity={0.75}
      strokeWidth={1.6}
    />
  </Svg>
);

/**
 * Four arcs centred on y = 19, each 6 units further right and 7 units taller than the one before:
 * 12, 19, 26 and 33.
 */
export const ContactlessMark = () => (
  <Svg style={fill} width="100%" height="100%" viewBox="0 0 30 38" fill="none">
    <Path
      d="M4 13c2.5 3.6 2.5 8.4 0 12M10 9.500c4 5.7 4 13.3 0 19M16 6c5.5 7.8 5.5 18.2 0 26M22 2.500c7 9.9 7 23.1 0 33"
      stroke="#FFFFFF"
      strokeWidth={2.8}
      strokeLinecap="round"
    />
  </Svg>
);

/** Symbol that RuPay cards have beside the symbol for contactless payments. */
export const NpciMark = () => (
  <Svg style={fill} width="100%" height="100%" viewBox="0 0 30 20" fill="none">
    <Path d="M4 1L13 10L4 19Z" fill="#F08A24" />
    <Path d="M14 1L23 10L14 19Z" fill="#2FA35B" />
  </Svg>
);
