/*
 * Draws the card's background as one SVG that lies behind the other parts of the card.
 * `CardGround` picks the drawing by material and passes its id on, so that the gradients and the
 * pattern of two cards on one page don't collide. Both drawings use the same coordinates of 623 by
 * 1000.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, G, LinearGradient, Path, Pattern, Rect, Stop } from 'react-native-svg';
import type { CardMaterial } from './cardMaterial';

const WIDTH = 623;
const HEIGHT = 1000;
/**
 * Right edge of the lighter stripe on plastic: about 388.5 of 623 units, which leaves 234.5 units
 * black.
 */
const SPLIT = 0.6235294117647059 * WIDTH;

/** Background of the card: dark stripes on a plastic card, brushed metal on a metal card. */
export function CardGround({ material }: { material: CardMaterial }) {
  // In browsers, SVG ids must be unique on the whole page.
  const id = useId().replace(/\W/g, '');
  // "none" stretches the drawing to the container, so no gap appears if the container's
  // proportions differ slightly from 623:1000.
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="none"
    >
      {material === 'METAL' ? <Metal id={id} /> : <Plastic id={id} />}
    </Svg>
  );
}

/**
 * Later shapes cover earlier ones: black ground, grey stripe, then the shine at 40% opacity over
 * both.
 */
const Plastic = ({ id }: { id: string }) => (
  <>
    <Defs>
      <LinearGradient id={`shine${id}`} x1="0.33" y1="0" x2="0.67" y2="1">
        <Stop offset="0.1" stopColor="#000" />
        <Stop offset="0.5" stopColor="#575757" />
        <Stop offset="1" stopColor="#000" />
      </LinearGradient>
    </Defs>
    <Rect width={WIDTH} height={HEIGHT} fill="black" />
    <Rect width={SPLIT} height={HEIGHT} fill="#333333" />
    <Rect width={WIDTH} height={HEIGHT} fill={`url(#shine${id})`} opacity={0.4} />
  </>
);

/**
 * The brush tile repeats every 14 units, with light lines at 1 and 8 and dark ones at 4.5 and
 * 11.5, so light and dark alternate every 3.5 units.
 */
const Metal = ({ id }: { id: string }) => (
  <>
    <Defs>
      <LinearGradient id={`steel${id}`} x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#5C6470" />
        <Stop offset="0.22" stopColor="#23272E" />
        <Stop offset="0.46" stopColor="#6E7784" />
        <Stop offset="0.62" stopColor="#2B3037" />
        <Stop offset="0.82" stopColor="#15181D" />
        <Stop offset="1" stopColor="#474E59" />
      </LinearGradient>
      <Pattern id={`brush${id}`} width="623" height="14" patternUnits="userSpaceOnUse">
        <Path d="M0 1H623M0 8H623" stroke="#FFFFFF" strokeOpacity={0.07} strokeWidth={1.6} />
        <Path d="M0 4.5H623M0 11.5H623" stroke="#000000" strokeOpacity={0.16} strokeWidth={1.6} />
      </Pattern>
    </Defs>
    <Rect width={WIDTH} height={HEIGHT} fill={`url(#steel${id})`} />
    <Rect width={WIDTH} height={HEIGHT} fill={`url(#brush${id})`} />
    <G stroke="#FFFFFF" fill="none">
      <Rect
        x={5}
        y={5}
        width={WIDTH - 10}
        height={HEIGHT - 10}
        rx={26}
        strokeOpacity={0.28}
        strokeWidth={4}
      />
    </G>
  </>
);
