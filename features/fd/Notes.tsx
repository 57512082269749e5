/*
 * Shows a bulleted list of notes in a tinted box, below an optional bold title that screen readers
 * announce as a header.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../ui/BulletList';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface NotesProps {
  title?: string;
  /**
   * Notes are nodes and not just strings, so a note can contain styled text or other elements.
   */
  notes: readonly ReactNode[];
}

export const Notes = ({ title, notes }: NotesProps) => (
  <View style={styles.box}>
    {title && (
      <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
    )}
    <BulletList texts={notes} size="xs" />
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
});
