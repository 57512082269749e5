/*
 * Lays out one row with an icon and a text, shared by the steps on the home page and the list of
 * tips.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface HowItWorksTextProps {
  title: string;
  /** Icon beside the title. */
  children: ReactNode;
}

export const HowItWorksText = ({ title, children }: HowItWorksTextProps) => (
  <View style={styles.row}>
    {children}
    <VynText textAlign="left" style={styles.text}>
      {title}
    </VynText>
  </View>
);

/**
 * With flex: 1 the text takes the width left by the icon and wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1, lineHeight: 21 },
});
