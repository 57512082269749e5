/*
 * Gives the boxes of the delivery pages the same panel look, with an optional title above the
 * content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DeliveryCardProps {
  title?: string;
  /**
   * Applied after the card's own style, so it can override it. The activation prompt uses this to
   * centre its content.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const DeliveryCard = ({ title, style, children }: DeliveryCardProps) => (
  <View style={[styles.card, style]}>
    {title && (
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
});
