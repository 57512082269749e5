/*
 * Frames its children as a titled section: every prop except children goes to the title, and the
 * children sit in a panel below it, centred at container width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle, type SectionTitleProps } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';

export const HomeSection = ({ children, ...title }: SectionTitleProps & { children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle {...title} />
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  card: PANEL_STYLE,
});
