/*
 * Draws the icon of a card control as one stroked path, looked up by name in a table. A few
 * entries reuse paths from `glyphs`, so a change there also changes these icons. The paths are
 * outlines that rely on the stroke, because the SVG element sets no fill.
 */
import Svg, { Path } from 'react-native-svg';
import { glyphs } from './glyphs';

/** SVG paths of the icons by the name of the card control, 24 × 24 units each. */
const controlGlyphs = {
  Ecom: 'M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0M12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20M2 12h20',
  EcomCof: 'M13 20H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v5M2 10h20M16 18l2 2 4-4',
  POS: 'M7 3h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM8.5 6.500h7v3h-7zM9 13.500h.01M12 13.500h.01M15 13.500h.01M9 17h.01M12 17h.01M15 17h.01',
  Contactless:
    'M5 9.500c1.5 1.5 1.5 3.5 0 5M9 7c3 3 3 7 0 10M13 4.500c4.5 4.5 4.5 10.5 0 15M17 2c6 6 6 14 0 20',
  ATM: 'M4 4h16a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-1M5 13H4a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2M6 8.500h12M8 8.500h8V19a2 2 0 0 1-2 2h-4a2 2 0 0 1-2-2zM10.5 14.500a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0',
  BharatQR:
    'M4 3h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM16 3h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM4 15h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1zM21 15h-3a3 3 0 0 0-3 3v3M21 21v.01M12 7v3a2 2 0 0 1-2 2H7M3 12h.01M12 3h.01M12 16v.01M16 12h1M21 12v.01M12 21v-1',
  TapAndPay:
    'M7 2h7a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM10.5 18h.01M19 9c1 1.8 1 4.2 0 6',
  SwipeToPay: 'M6 17l5-5-5-5M13 17l5-5-5-5',
  OverLimit: 'M3 20h18M6 16V11M12 16V8M18 16V4M15 7l3-3 3 3',
  Rupee: 'M6 3h12M6 8h12M6 13l8.5 8M6 13h3M9 13c6.667 0 6.667-10 0-10',
  QuorvelStatus: glyphs['credit-card'],
  Lock: glyphs.lock,
  Verified: glyphs['check-circle'],
};

/**
 * Names are case-sensitive: "ATM" finds an icon, "atm" does not.
 */
interface ControlIconSvgProps {
  /** Name of the card control. Nothing is drawn for an unknown name. */
  id: keyof typeof controlGlyphs | (string & {});
  color: string;
  /**
   * The stroke scales with the icon: its 2 units are 2 wide at size 24, but 4 at size 48.
   */
  size: number | '100%';
}

export function ControlIconSvg({ id, color, size }: ControlIconSvgProps) {
  // The own-property check keeps inherited names such as "toString" from returning a function as
  // the path. An empty path still leaves an SVG element of the full size, so the layout doesn't
  // shift.
  const path = Object.hasOwn(controlGlyphs, id) ? controlGlyphs[id as keyof typeof controlGlyphs] : '';
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path d={path} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
