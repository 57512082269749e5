import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { palette } from '../theme/palette';
import { quorvelMark } from './quorvelMark';

/** Draws the front of the metal card inside a larger SVG. The card is 244 units wide and 154 units high. */
export function MetalCard({ x = 0, y = 0 }: { x?: number; y?: number }) {
  // The id of the gradient must be unique, because browsers search the whole document for this id, including the pages
  // below.
  const id = useId().replace(/\W/g, '');
  return (
    <G transform={`translate(${x} ${y})`}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={palette.body} />
          <Stop offset="0.35" stopColor={palette.ink} />
          <Stop offset="0.55" stopColor={palette.slate} />
          <Stop offset="0.75" stopColor={palette.ink} />
          <Stop offset="1" stopColor={palette.body} />
        </LinearGradient>
      </Defs>
      <Rect width="244" height="154" rx="18" fill={`url(#${id})`} />
      <Rect x="1" y="1" width="242" height="152" rx="17" stroke={palette.white} strokeOpacity="0.24" />
      <Rect x="24" y="52" width="42" height="32" rx="7" fill={palette.gold} />
      <Path d="M24 68H38M52 68H66M38 52V84M52 52V84" stroke={palette.ink} strokeOpacity="0.4" />
      <Path
        d="M78 60a12 12 0 0 1 0 16M85 55a20 20 0 0 1 0 26M92 50a28 28 0 0 1 0 36"
        stroke={palette.white}
        strokeOpacity="0.8"
        strokeWidth="3"
        strokeLinecap="round"
      />
      <G transform="translate(154 16) scale(0.165)">
        <Path d={quorvelMark} fill={palette.white} />
      </G>
      <Path
        d="M24 122H60M70 122H106M116 122H152"
        stroke={palette.white}
        strokeOpacity="0.56"
        strokeWidth="6"
        strokeLinecap="round"
        strokeDasharray="1 10"
      />
      <Path d="M170 122H202" stroke={palette.white} strokeWidth="6" strokeLinecap="round" />
    </G>
  );
}
