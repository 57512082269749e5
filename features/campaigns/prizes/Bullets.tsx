/*
 * Renders a list of texts as rows of a drawn dot and a text that takes the remaining width.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Texts below each other, each behind a point. */
export const Bullets = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.list}>
    {texts.map((text, index) => (
      <View key={`${index + 1} ${text}`} style={styles.row}>
        <View style={styles.bullet} />
        <VynText textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

/**
 * Shared by the text's line height and the dot's top margin, (21 - 6) / 2 = 7.5, which centres the
 * dot on the first line even if the text wraps.
 */
const LINE = 21;
const styles = StyleSheet.create({
  list: { width: '100%', gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  bullet: {
    width: 6,
    height: 6,
    marginTop: (LINE - 6) / 2,
    borderRadius: 3,
    backgroundColor: THEME.waitlist_blue,
  },
  text: { flex: 1, lineHeight: LINE },
});
