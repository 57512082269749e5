import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toast } from '../platform/toast';
import { TopLayer } from './TopLayer';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from './theme/THEME';
import { useInsets } from './useInsets';
import { VynText } from './VynText';

const DURATION_MS = { short: 2000, long: 3500 };

/** Draws the toasts where the system has none of its own. A new one takes the place of the last. */
export function ToastHost() {
  const [shown, setShown] = useState<{ text: string; ms: number } | null>(null);
  const { bottom } = useInsets();

  useEffect(() => toast.onShow((text, duration) => setShown({ text, ms: DURATION_MS[duration] })), []);
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(null), shown.ms);
    return () => clearTimeout(timer);
  }, [shown]);

  if (!shown) return null;
  return (
    <TopLayer>
      <View style={[styles.place, { paddingBottom: bottom + DIMENSIONS.SPACING.xxxl }]}>
        <View accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.toast}>
          <VynText color="white" fontStyle="medium">
            {shown.text}
          </VynText>
        </View>
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'none' },
  toast: {
    maxWidth: SCREEN_WIDTH * 0.85,
    paddingVertical: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_black,
    ...SHADOW.level_2,
  },
});
