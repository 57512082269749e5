/*
 * Shows a title and its value side by side, read out as one item by screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

export const DetailRow = ({ title, text }: { title: string; text: string }) => (
  <View accessible style={styles.row}>
    <VynText color={THEME.text_body_main} textAlign="left" style={styles.title}>
      {title}
    </VynText>
    <VynText fontStyle="semiBold" numberOfLines={1} style={styles.text}>
      {text}
    </VynText>
  </View>
);

/**
 * The title takes the spare width and so pushes the value to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 38, gap: DIMENSIONS.SPACING.s },
  title: { flexGrow: 1 },
  text: { flexShrink: 1 },
});
