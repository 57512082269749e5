import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { sounds } from '../../../platform/sounds';
import { vibration } from '../../../platform/vibration';
import type { Prize } from '../prizes/Prize';
import { createReels, type SlotSymbol, STOP_ROW, stopOn } from './reels';

const SPIN_DURATIONS_MS = [3000, 3750, 4500];

/**
 * Spins the reels until they stop at the pictures of the prize. `isRevealed` becomes true when all reels have stopped,
 * so that the page can show the prize.
 */
export function useReels(elements: readonly SlotSymbol[], height: number, prize: Prize | null) {
  const [reels] = useState(() => (elements.length > 0 ? createReels(elements) : []));
  const [offsets] = useState(() => SPIN_DURATIONS_MS.map(() => new Animated.Value(0)));
  const [revealed, setRevealed] = useState<Prize | null>(null);
  const sequence = prize?.jackpotSequence;

  useEffect(() => {
    if (!prize) return;
    const end = -(STOP_ROW - 1) * height;
    const reveal = () => {
      sounds.play('jackpot');
      setRevealed(prize);
    };
    if (!sequence || displayInfo.reducesMotion()) {
      for (const offset of offsets) offset.setValue(sequence ? end : 0);
      return reveal();
    }
    vibration.vibrate(SPIN_DURATIONS_MS[0]);
    const turning = Animated.parallel(
      offsets.map((offset, reel) => {
        offset.setValue(0);
        return Animated.timing(offset, {
          toValue: end,
          duration: SPIN_DURATIONS_MS[reel],
          easing: Easing.out(Easing.cubic),
          useNativeDriver: displayInfo.nativeDriver,
        });
      }),
    );
    turning.start(({ finished }) => finished && reveal());
    return () => turning.stop();
  }, [prize, sequence, height, offsets]);

  const isRevealed = prize !== null && revealed === prize;
  // Moves the reels back to the start for the next spin. The customer can't see this, because the prize covers the
  // reels.
  useEffect(() => {
    if (!isRevealed) return;
    const timer = setTimeout(() => {
      for (const offset of offsets) offset.setValue(0);
    }, 1000);
    return () => clearTimeout(timer);
  }, [isRevealed, offsets]);

  const drawn = useMemo(
    () => (sequence ? stopOn(reels, elements, sequence) : reels),
    [reels, elements, sequence],
  );
  return {
    reels: drawn,
    offsets,
    isRevealed,
  };
}
