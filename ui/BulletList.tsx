import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynText } from './VynText';

/** Short texts, point by point. */
export const BulletList = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.list}>
    {texts.map((text, place) => (
      // The list never changes its order.
      <View key={`${place} ${text}`} style={styles.point}>
        <View style={styles.dot} />
        <VynText size="xxs" textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.s },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3, backgroundColor: THEME.bg_button },
  text: { flex: 1 },
});
