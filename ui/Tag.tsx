/*
 * Draws a short text as a rounded label on one line. A tone picks the text colour and its
 * background together from one table, so callers can't mix the colours of two tones.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynText } from './VynText';

const tones = {
  good: { color: THEME.pl_text_status_success, backgroundColor: THEME.pl_bg_status_success },
  open: { color: THEME.pl_text_status_pending, backgroundColor: THEME.pl_bg_status_pending },
  bad: { color: THEME.pl_text_status_failed, backgroundColor: THEME.pl_bg_status_failed },
  past: { color: THEME.text_inactive, backgroundColor: THEME.bg_grey },
};
/**
 * Derived from the keys of `tones`, so a new entry there is accepted as a tone at once.
 */
export type TagTone = keyof typeof tones;

export const Tag = ({ text, tone = 'good' }: { text: string; tone?: TagTone }) => {
  const { color, backgroundColor } = tones[tone];
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <VynText size="xxxs" fontStyle="semiBold" color={color} numberOfLines={1}>
        {text}
      </VynText>
    </View>
  );
};

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 100,
  },
});
