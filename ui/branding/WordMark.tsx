import { type DimensionValue, StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { THEME } from '../theme/THEME';

export interface LogoSize {
  width: DimensionValue;
  height: DimensionValue;
}
export type LogoColour = 'black' | 'white';

export const FULL_SIZE: LogoSize = { width: '100%', height: '100%' };

interface WordMarkProps {
  /** SVG path of the logo, which must be 240 units high. */
  path: string;
  /** Accessibility label. */
  name: string;
  aspectRatio: number;
  /** Colour of the logo. "plate" is a dark logo on a white background, which is readable on any page. */
  colour: LogoColour | 'plate';
  size: LogoSize;
}

const MARK_HEIGHT = 240;
const inks = { black: THEME.text_black, white: THEME.text_white, plate: THEME.dark_blue_text };

export function WordMark({ path, name, aspectRatio, colour, size }: WordMarkProps) {
  const width = MARK_HEIGHT * aspectRatio;
  return (
    <View accessible role="img" aria-label={name} style={size}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" viewBox={`0 0 ${width} ${MARK_HEIGHT}`}>
        {colour === 'plate' && <Rect width={width} height={MARK_HEIGHT} rx={40} fill={THEME.bg_white} />}
        <Path d={path} fill={inks[colour]} />
      </Svg>
    </View>
  );
}
