/*
 * Draws the dashes as one SVG stroke in a layer laid over a view that is as wide as the stroke.
 * The layer adds no height of its own, so the height must come from `style` or the parent's
 * layout.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { THEME } from './theme/THEME';

export interface DashStyles {
  dashThickness?: number;
  dashColor?: string;
  /**
   * With the defaults, 8 and a gap of 2, the pattern repeats every 10 units.
   */
  dashLength?: number;
  dashGap?: number;
}

/** Draws a vertical dashed line that fills the height of its container, for example between two steps. */
export const VerticalDashes = ({
  dashThickness = 1,
  dashColor = THEME.bg_blue_fd,
  dashLength = 8,
  dashGap = 2,
  style,
}: DashStyles & { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: dashThickness }, style]} aria-hidden>
    <Svg width={dashThickness} height="100%" style={StyleSheet.absoluteFill}>
      <Line
        x1={dashThickness / 2}
        x2={dashThickness / 2}
        y1="0"
        y2="100%"
        stroke={dashColor}
        strokeWidth={dashThickness}
        strokeDasharray={[dashLength, dashGap]}
      />
    </Svg>
  </View>
);
