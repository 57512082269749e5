/*
 * Covers the page with a success mark, announces the text to screen readers and calls onEnd after
 * two seconds.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { THEME } from '../../../ui/theme/THEME';

const DURATION_MS = 2000;
const TEXT = 'You’re on the waitlist for a card';

/** Full-screen message after the applicant has reserved a card. It closes automatically. */
export function SuccessAnimation({ onEnd }: { onEnd: () => void }) {
  // The timer starts again whenever onEnd is a different function. The cleanup stops it on
  // unmounting, so onEnd isn't called for a message that has been removed.
  useEffect(() => {
    const timer = setTimeout(onEnd, DURATION_MS);
    return () => clearTimeout(timer);
  }, [onEnd]);
  useAnnouncement(TEXT);
  return (
    <View style={styles.cover} accessible accessibilityLabel={TEXT}>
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
