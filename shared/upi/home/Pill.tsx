/*
 * Draws a pressable, rounded row of fixed height around its children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface PillProps {
  backgroundColor?: string;
  children?: ReactNode;
  onPress?: () => void;
  /**
   * Applied last, so it can override the pill's own styles, including the background colour.
   */
  extraStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  label?: string;
}

/**
 * Sets the height, the corner radius and the touch area together. The radius is half of it, 13,
 * which rounds the ends into half circles.
 */
const HEIGHT = 26;

export const Pill = ({
  backgroundColor = THEME.bg_white,
  children,
  onPress,
  extraStyle,
  disabled,
  label,
}: PillProps) => (
  <Touchable
    label={label}
    hitSlop={hitSlopFor(HEIGHT)}
    onPress={onPress}
    disabled={disabled}
    style={[styles.pill, { backgroundColor }, extraStyle]}
  >
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: HEIGHT / 2,
  },
});
