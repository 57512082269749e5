import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface NotesProps {
  title?: string;
  /** Each may have a part in bold. */
  notes: readonly { id: string; text: ReactNode }[];
}

export const Bold = ({ children }: { children: string }) => (
  <VynText size="xs" fontStyle="bold">
    {children}
  </VynText>
);

/** What to know before money is sent. */
export const Notes = ({ title, notes }: NotesProps) => (
  <View style={styles.box}>
    {title && (
      <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
    )}
    {notes.map(({ id, text }) => (
      <View key={id} style={styles.note}>
        <View style={styles.bullet} />
        <VynText size="xs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
  note: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  bullet: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: THEME.waitlist_blue },
  text: { flex: 1, lineHeight: 20 },
});
