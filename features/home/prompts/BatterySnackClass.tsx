/*
 * Slides a bar up from the bottom edge and down again. `visible` is what the parent wants, while
 * `isDrawn` keeps the bar mounted until it has slid out. A change of `visible` is noticed during
 * rendering, and the effect then moves `place` towards 0 to show the bar or towards `HEIGHT` to
 * hide it. The button only calls `dismiss`; the bar leaves once the parent sets `visible` to
 * false.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BatterySnackProps {
  visible: boolean;
  /** Called when the customer presses "DISABLE". */
  dismiss?: () => void;
}

const HEIGHT = 56;

/**
 * Bar that asks the customer to turn off the phone's battery optimisation, because Swipe to Pay may not work otherwise.
 */
export function BatterySnackClass({ visible, dismiss }: BatterySnackProps) {
  const [wasVisible, setWasVisible] = useState(visible);
  const [isDrawn, setIsDrawn] = useState(false);
  // Created once and kept for all renders. It starts at `HEIGHT`, so the first slide begins 56
  // below the final place.
  const [place] = useState(() => new Animated.Value(HEIGHT));
  // Setting state while rendering makes React render again right away with the new values.
  // Remembering `visible` in `wasVisible` ends this after one round.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setIsDrawn(true);
  }

  useEffect(() => {
    if (!isDrawn) return;
    const slide = Animated.timing(place, {
      toValue: visible ? 0 : HEIGHT,
      duration: 250,
      useNativeDriver: displayInfo.nativeDriver,
    });
    // `finished` is false when the cleanup below stopped the slide. A bar that is shown again
    // halfway out therefore stays mounted and turns back from where it is.
    slide.start(({ finished }) => finished && !visible && setIsDrawn(false));
    return () => slide.stop();
  }, [visible, isDrawn, place]);

  if (!isDrawn) return null;
  return (
    <Animated.View
      style={[styles.bar, { transform: [{ translateY: place }] }]}
      pointerEvents={visible ? 'auto' : 'none'}
    >
      <AnnouncedText size="xxs" color="white" textAlign="left" style={styles.text}>
        Disable battery optimisation for Swipe to Pay to function properly
      </AnnouncedText>
      <Touchable onPress={dismiss} style={styles.button}>
        <VynText size="xxs" fontStyle="bold" color={LINK_COLOR}>
          DISABLE
        </VynText>
      </Touchable>
    </Animated.View>
  );
}

/** Lighter than the theme's button colour, so that the text is readable on the dark bar. */
const LINK_COLOR = '#9DB2FF';

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: DIMENSIONS.SPACING.r,
    backgroundColor: '#323232',
  },
  text: { flex: 5, lineHeight: 17 },
  button: { flex: 1, minWidth: 84, minHeight: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
