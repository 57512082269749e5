import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import { SCREEN_WIDTH } from '../theme/THEME';

export interface IllustrationProps {
  width?: number;
}

/** Renders the SVG element of an illustration, with a drawing area of 320 × 240 units. */
export function Illustration({
  width = SCREEN_WIDTH * 0.7,
  children,
}: IllustrationProps & { children: ReactNode }) {
  return (
    <Svg width={width} height={width * 0.75} viewBox="0 0 320 240" fill="none">
      {children}
    </Svg>
  );
}
