/*
 * Lays out a list of sentences as separate rows. Each text is also the key of its row, so the
 * texts in one list must differ.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/** Shows each sentence in a line of its own, with bullet points if there are several. */
export const TextLines = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.lines}>
    {lines.map((text) => (
      <View key={text} style={styles.line}>
        {lines.length > 1 && <View style={styles.dot} />}
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

/**
 * The dot's top margin centres it on the first line of text: (19 - 5) / 2 = 7. It must change
 * together with lineHeight.
 */
const styles = StyleSheet.create({
  lines: { gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3, backgroundColor: THEME.text_body_main },
  text: { flex: 1, lineHeight: 19 },
});
