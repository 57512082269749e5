import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PAGE_MARGIN } from './theme/THEME';
import { useInsets } from './useInsets';

interface FooterProps {
  /**
   * Background colour of the page, such as "#FFFFFF". The page's content fades out into this colour above the footer.
   */
  ground?: string;
  children: ReactNode;
}

/** Shows the main button of a page below the scrolling content. Several buttons are stacked. */
export const Footer = ({ ground = '', children }: FooterProps) => (
  <View style={[styles.footer, { paddingBottom: DIMENSIONS.SPACING.r + useInsets().bottom }]}>
    {/* Adding "00" makes a colour such as "#FFFFFF" fully transparent. Other colour formats don't support this. */}
    {ground.length === 7 && <LinearGradient colors={[`${ground}00`, ground]} style={styles.fade} />}
    {children}
  </View>
);

const FADE = 24;
const styles = StyleSheet.create({
  footer: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    // Keeps the footer at the bottom of the screen, even if the content is shorter than the screen.
    marginTop: 'auto',
    paddingTop: DIMENSIONS.SPACING.sm,
  },
  fade: {
    position: 'absolute',
    top: -FADE,
    left: -PAGE_MARGIN,
    right: -PAGE_MARGIN,
    height: FADE,
    pointerEvents: 'none',
  },
});
