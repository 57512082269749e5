import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toast } from '../platform/toast';
import { say } from './speech';
import { TopLayer } from './TopLayer';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from './theme/THEME';
import { useInsets } from './useInsets';
import { VynText } from './VynText';

const DURATION_MS = { short: 2000, long: 3500 };
/** What a page's title and its way back take. */
const HEADER = 84;

/** Draws the toasts where the system has none of its own. A new one takes the place of the last. */
export function ToastHost() {
  const [shown, setShown] = useState<{ text: string; ms: number } | null>(null);
  const { top } = useInsets();

  useEffect(
    () =>
      toast.onShow((text, duration) => {
        setShown({ text, ms: DURATION_MS[duration] });
        say(text);
      }),
    [],
  );
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(null), shown.ms);
    return () => clearTimeout(timer);
  }, [shown]);

  if (!shown) return null;
  return (
    <TopLayer>
      <View style={[styles.place, { paddingTop: top + HEADER }]}>
        <View accessible style={styles.toast}>
          <VynText color="white" fontStyle="medium">
            {shown.text}
          </VynText>
        </View>
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  // In the upper half, where neither the keyboard nor the page's main button is. It lets presses through.
  place: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  toast: {
    width: SCREEN_WIDTH - 2 * DIMENSIONS.SPACING.s,
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    // Some headers are nearly as dark.
    borderWidth: 1,
    borderColor: `${THEME.bg_white}33`,
    backgroundColor: THEME.bg_black,
    ...SHADOW.level_2,
  },
});
