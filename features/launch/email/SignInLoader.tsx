/*
 * Centres a loading animation and the caller's message in the space that the parent provides.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

/** Covers the page while an address is being proven. */
export function SignInLoader({ text }: { text: string }) {
  return (
    <View style={styles.page}>
      <LoaderAnimation height={100} width={100} />
      <VynText accessibilityLiveRegion="polite" color={THEME.text_body_main} style={styles.text}>
        {text}
      </VynText>
    </View>
  );
}

/**
 * The minimum height of 44 is two lines of 22, so the animation doesn't jump when the message
 * changes between one line and two.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: SCREEN_WIDTH * 0.7, minHeight: 44, lineHeight: 22 },
});
