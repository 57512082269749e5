import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toast } from '../platform/toast';
import { say } from './speech';
import { TopLayer } from './TopLayer';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from './theme/THEME';
import { useInsets } from './useInsets';
import { VynText } from './VynText';

const DURATION_MS = { short: 2000, long: 3500 };
/** Height of a page's header. Toasts appear below the header. */
const HEADER = 84;

/** Shows toasts on platforms that have no system toasts. A new toast replaces the current one. */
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
  // Shows toasts in the upper half of the screen, because the keyboard and the page's main button are at the bottom.
  // Taps go through the toast.
  place: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  toast: {
    width: SCREEN_WIDTH - 2 * DIMENSIONS.SPACING.s,
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    // The border makes the black toast visible in front of a dark header.
    borderWidth: 1,
    borderColor: `${THEME.bg_white}33`,
    backgroundColor: THEME.bg_black,
    ...SHADOW.level_2,
  },
});
