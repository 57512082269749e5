import { useCallback, useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../core/logging/EventLogger';
import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { type MeasuredPlace, PositionError, position } from '../../platform/position';
import { toast } from '../../platform/toast';
import type { Unsubscribe } from '../../platform/Unsubscribe';

const POSITION_TIMEOUT_MS = 60_000;
const MAX_POSITION_AGE_MS = 10_000;

/**
 * Reason why the app doesn't know the customer's location: the location permission is missing, location is turned off
 * on the phone ("no_gps"), or the phone didn't find the location in time ("timeout").
 */
export type PlaceProblem = Exclude<PermissionAnswer, 'granted' | 'limited'> | 'no_gps' | 'timeout';

const texts: Partial<Record<PlaceProblem, string>> = {
  unavailable: 'Location feature not available on this device.',
  timeout: 'Please try again.',
};

interface Options {
  /**
   * Called with the customer's location. If this function returns a promise, the hook's `isLooking` stays true until
   * the promise resolves.
   */
  onFound: (place: MeasuredPlace) => Promise<void> | void;
  onProblem?: (problem: PlaceProblem) => void;
}

/**
 * Requests the location permission and finds the customer's location. Calling `look` again restarts the search, and
 * closing the page stops it.
 */
export function useCustomerPlace(options: Options) {
  const [isLooking, setIsLooking] = useState(false);
  const [problem, setProblem] = useState<PlaceProblem | null>(null);
  const isGone = useRef(false);
  const lastLook = useRef(0);
  const isSecondTry = useRef(false);
  const wasUnauthorized = useRef(false);
  const stopListening = useRef<Unsubscribe>(undefined);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      stopListening.current?.();
    };
  }, []);

  async function look(): Promise<void> {
    const turn = ++lastLook.current;
    const isOver = () => isGone.current || turn !== lastLook.current;
    const answer = await permissions.request('LOCATION').catch((): PermissionAnswer => 'unavailable');
    if (isOver()) return;
    if (answer !== 'granted' && answer !== 'limited') return giveUp(answer);
    setIsLooking(true);
    let place: MeasuredPlace;
    try {
      place = await position.current({
        highAccuracy: !isSecondTry.current,
        timeoutMs: POSITION_TIMEOUT_MS,
        maxAgeMs: MAX_POSITION_AGE_MS,
      });
    } catch (error) {
      return isOver() ? undefined : handlePositionError(error);
    }
    if (isOver()) return;
    wasUnauthorized.current = false;
    setProblem(null);
    await newest.current.onFound(place);
    if (!isOver()) setIsLooking(false);
  }
  const newest = useRef({ look, ...options });
  newest.current = { look, ...options };

  function giveUp(reason: PlaceProblem): void {
    setIsLooking(false);
    setProblem(reason);
    const text = texts[reason];
    if (text) toast.show(text, 'long');
    newest.current.onProblem?.(reason);
  }

  async function handlePositionError(error: unknown): Promise<void> {
    EventLogger.errorLog({
      error,
      funcName: 'handlePositionError',
      fileName: 'useCustomerPlace',
      showMessage: false,
    });
    const kind = error instanceof PositionError ? error.kind : undefined;
    if (kind === 'UNAUTHORIZED') {
      // Gives up after the second "UNAUTHORIZED" error, because the customer has just granted the permission and
      // another request wouldn't help.
      if (wasUnauthorized.current) return giveUp('denied');
      wasUnauthorized.current = true;
      return look();
    }
    if (kind === 'UNAVAILABLE') {
      giveUp('no_gps');
      return switchOn();
    }
    if (kind === 'TIMEOUT' && !isSecondTry.current) {
      isSecondTry.current = true;
      return look();
    }
    giveUp('timeout');
  }

  /** Asks the customer to turn on location on the phone. The search restarts automatically when location is on. */
  async function switchOn(): Promise<void> {
    stopListening.current?.();
    stopListening.current = position.onSwitched((isOn) => {
      stopListening.current?.();
      if (isOn) newest.current.look();
    });
    // Ignores the error if the customer doesn't turn on location, because the page already explains the problem.
    await position.askToSwitchOn().catch(() => {});
  }

  return {
    isLooking,
    problem,
    clearProblem: () => setProblem(null),
    look: useCallback(() => newest.current.look(), []),
    switchOn,
  };
}
