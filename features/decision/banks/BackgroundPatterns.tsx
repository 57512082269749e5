import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { stringAt } from '../../../core/helpers/lookups';
import { palette } from '../../../ui/theme/palette';

const colours = [palette.blue, palette.green];

/** Draws rings behind an offer. The color depends on the bank code, so each bank always has the same color. */
export function BackgroundPatterns({ data }: { data: Readonly<Record<string, unknown>> }) {
  const letters = [...(stringAt('bankCode', data) ?? '')];
  const sum = letters.reduce((total, letter) => total + letter.charCodeAt(0), 0);
  const colour = colours[sum % colours.length];
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox="0 0 320 120"
      preserveAspectRatio="xMaxYMid slice"
      fill="none"
    >
      {[36, 64, 92].map((radius) => (
        <Circle
          key={radius}
          cx="300"
          cy="20"
          r={radius}
          stroke={colour}
          strokeOpacity="0.1"
          strokeWidth="14"
        />
      ))}
    </Svg>
  );
}
