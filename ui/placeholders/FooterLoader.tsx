/*
 * Draws a spinner with a message below it, or nothing when no page is loading. It is memoized, so
 * it doesn't render again with its list while its props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../Spinner';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface FooterLoaderProps {
  refreshing?: boolean;
  msg?: string;
}

/** Shows a spinner at the end of a list while the next page loads. */
export const FooterLoader = memo(function FooterLoader({
  refreshing = false,
  msg = 'Getting new data',
}: FooterLoaderProps) {
  // Returns null instead of an empty box, so the footer takes up no height when idle.
  if (!refreshing) return null;
  return (
    <View style={styles.box}>
      <Spinner color={THEME.waitlist_blue} />
      <VynText fontStyle="medium" size="xs" style={styles.text}>
        {msg}
      </VynText>
    </View>
  );
});

/**
 * `capitalize` changes only how the message is drawn: "Getting new data" appears as "Getting New
 * Data".
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: SCREEN_WIDTH * 0.85,
    height: 60,
    marginTop: 10,
  },
  text: { textTransform: 'capitalize' },
});
