import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { THEME } from '../../../ui/theme/THEME';

const DURATION = 2000;

/** Covers the page for a moment when the card is reserved. */
export function SuccessAnimation({ onEnd }: { onEnd: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onEnd, DURATION);
    return () => clearTimeout(timer);
  }, [onEnd]);
  return (
    <View style={styles.cover} accessible accessibilityLabel="Your card is reserved">
      <StatusMark isGood />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_black,
  },
});
