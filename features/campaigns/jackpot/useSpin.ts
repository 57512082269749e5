import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { displayInfo } from '../../../platform/displayInfo';
import { toast } from '../../../platform/toast';
import { vibration } from '../../../platform/vibration';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { jackpots } from '../prizes/gameKinds';
import type { Game } from '../prizes/gameOf';
import { oneOrMoreAt } from '../prizes/Prize';
import { useGame } from '../prizes/useGame';
import { PICTURE_HEIGHT } from './Machine';
import { symbolsOf } from './reels';
import { useHeld } from './useHeld';
import { useReels } from './useReels';

/** Duration of the animation that fades out the cover over the reels, in milliseconds. */
const FADE_MS = 500;
const VIBRATION_MS = 400;

/**
 * Controls the slot machine. A press sends a request for a spin, the reels stop at the pictures of the prize, and then
 * the prize appears.
 */
export function useSpin(given: Game, onNoSpins: () => void) {
  const spins = useGame(given, jackpots);
  const { game, prize, outcome, next, note, close } = spins;
  const [elements] = useState(() => symbolsOf(oneOrMoreAt('jackpotSlotImages', game.appData)));
  const { reels, offsets, isRevealed } = useReels(elements, PICTURE_HEIGHT, prize);
  const [idleOpacity] = useState(() => new Animated.Value(1));
  const [isIdle, setIsIdle] = useState(true);
  const [isStarting, setIsStarting] = useState(false);
  /**
   * True if the spin was free when the customer pressed the button. The spin must stay free if the points balance
   * arrives while the cover is fading out.
   */
  const isFree = useRef(false);

  useFocusEffect(() => () => {
    // Cancels the spin if the customer leaves the page while the cover is still fading out. No request was sent yet, so
    // the customer loses no spin.
    setIsStarting(false);
    idleOpacity.setValue(1);
  });
  useEffect(() => {
    if (elements.length === 0) toast.show('Error in Service', 'long');
  }, [elements]);
  useEffect(() => {
    if (outcome !== 'unopened') return;
    toast.show(note ? `Error in Service. ${note}` : 'Error in Service', 'long');
    close();
  });

  const open = () => {
    setIsStarting(false);
    setIsIdle(false);
    vibration.vibrate(VIBRATION_MS);
    spins.open(isFree.current);
  };
  useFocusedTimeout(displayInfo.reducesMotion() ? 0 : FADE_MS, open, isStarting);

  const isTurning = isStarting || spins.isOpening || (prize !== null && !isRevealed);
  const isWaiting = isTurning || prize !== null;
  return {
    game,
    hasFailed: spins.hasFailed,
    isError: spins.isError,
    isChecking: spins.isChecking,
    retry: spins.retry,
    next,
    prize,
    isRevealed,
    close,
    // `winnings` and `points` keep their old values while the reels turn, because the new values would reveal the prize
    // too early.
    winnings: useHeld(spins.winnings, isTurning),
    points: useHeld(spins.points, isTurning),
    /** Props of the `Machine` component. False if the campaign has no pictures for the reels. */
    machine: elements.length > 0 && { reels, offsets, isIdle, idleOpacity, idle: elements[0] },
    button:
      elements.length === 0 ? VynButtonTypes.INACTIVE : isWaiting ? VynButtonTypes.LOADING : spins.button,

    spin() {
      EventLogger.actionEvent({ pageName: 'Jackpot', action: 'Jackpot_Spin', campaign_name: game.name });
      if (next === 'none') return onNoSpins();
      if (next === 'too few points') return toast.show('Insufficient Reward Balance', 'long');
      isFree.current = spins.isFree;
      if (!isIdle) return open();
      setIsStarting(true);
      const fading = { toValue: 0, duration: FADE_MS, useNativeDriver: displayInfo.nativeDriver };
      Animated.timing(idleOpacity, fading).start();
    },
  };
}
