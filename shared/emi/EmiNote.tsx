/*
 * Renders a yellow box that stretches to the width of its parent, with an icon and a bold title in
 * one row and a small text below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface EmiNoteProps {
  icon: IconName;
  title: string;
  text: string;
  children?: ReactNode;
}

/**
 * `children` come last and inside the box, so they share its padding and gap. `MadpayContainer`
 * uses this to put the payable amount under the text.
 */
export const EmiNote = ({ icon, title, text, children }: EmiNoteProps) => (
  <View style={styles.note}>
    <View style={styles.title}>
      <Icon name={icon} size={18} color={THEME.text_warn} />
      <VynText fontStyle="bold">{title}</VynText>
    </View>
    <VynText size="xs" textAlign="left" style={styles.text}>
      {text}
    </VynText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  note: {
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_tint_yellow,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { lineHeight: 20 },
});
