/*
 * Lays out a heading, an optional subtitle and a list of children at the common container width.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ControlsSectionProps {
  title: string;
  subTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes after the list's own and can override it, but it doesn't reach the
 * heading. The channel boxes use this to wrap in rows while they keep the gap set here.
 */
export const ControlsSection = ({ title, subTitle, containerStyle, children }: ControlsSectionProps) => (
  <View style={styles.section}>
    <View>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
      {subTitle && (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          {subTitle}
        </VynText>
      )}
    </View>
    <View style={[styles.list, containerStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  list: { gap: DIMENSIONS.SPACING.sm },
});
