/*
 * Animates the value behind one story bar. A ref keeps the share reached at the last stop, so that
 * a pause resumes instead of starting over.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { graphics } from '../../../platform/graphics';

/** Fills the bar of slide `index` from 0 to 1 in `duration` ms. It stops where it is while not running. */
export function useBarProgress(index: number, isRunning: boolean, duration: number, onFull: () => void) {
  const progress = useRef(new Animated.Value(0)).current;
  const reached = useRef({ index, share: 0 });
  // Keeps the latest callback out of the effect's dependencies, so a new function doesn't restart
  // the animation.
  const newestOnFull = useRef(onFull);
  useEffect(() => {
    newestOnFull.current = onFull;
  });

  useEffect(() => {
    if (reached.current.index !== index) reached.current = { index, share: 0 };
    const { share } = reached.current;
    progress.setValue(share);
    if (!isRunning) return;
    const start = Date.now();
    const fill = Animated.timing(progress, {
      toValue: 1,
      duration: (1 - share) * duration,
      easing: Easing.linear,
      useNativeDriver: graphics.nativeDriver,
    });
    fill.start(({ finished }) => finished && newestOnFull.current());
    return () => {
      fill.stop();
      // Works out the share from the clock. Stopped after 2 s of 5 s, it is 0.4, and the next run
      // lasts 3 s.
      reached.current = { index, share: Math.min(share + (Date.now() - start) / duration, 1) };
    };
  }, [index, isRunning, duration, progress]);

  return progress;
}
