/*
 * Renders a waiting page without props, state or buttons. `FinalizedAddress` shows it in place of
 * the address and the footer while `showCardCreation` is true, and takes it away when that ends.
 */
import { StyleSheet, View } from 'react-native';
import { useKeepAwake } from '../../../core/navigation/useKeepAwake';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

/** Shows a loader while the bank creates the card, and keeps the screen on. */
export function CardInMaking() {
  // Tied to this component, so it applies only while the waiting page is shown.
  useKeepAwake();
  return (
    <View style={styles.page}>
      <LoaderAnimation width={88} height={88} />
      <VynText size="xl" fontStyle="bold" accessibilityRole="header">
        We’re creating your card
      </VynText>
      <VynText size="s" color={THEME.text_body_main} style={styles.text}>
        It can take two minutes to create your card. Please keep the app open.
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 23 },
});
