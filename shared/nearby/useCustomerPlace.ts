import { useCallback, useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../core/logging/EventLogger';
import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { type MeasuredPlace, PositionError, position } from '../../platform/position';
import { toast } from '../../platform/toast';
import type { Unsubscribe } from '../../platform/Unsubscribe';

const POSITION_TIMEOUT = 60_000;
const KNOWN_POSITION_AGE = 10_000;

/** Why the customer isn't found: the permission's answer, a location that is switched off, or a slow phone. */
export type PlaceProblem = Exclude<PermissionAnswer, 'granted' | 'limited'> | 'no_gps' | 'timeout';

const texts: Partial<Record<PlaceProblem, string>> = {
  unavailable: 'Location feature not available on this device.',
  timeout: 'Please try again.',
};

interface Options {
  /** The looking goes on until this has ended. */
  onFound: (place: MeasuredPlace) => Promise<void> | void;
  onProblem?: (problem: PlaceProblem) => void;
}

/**
 * Asks to know where the customer is, and finds out. One look runs at a time, the newest; none goes on without its
 * page.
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
        timeoutMs: POSITION_TIMEOUT,
        maxAgeMs: KNOWN_POSITION_AGE,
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
      // The permission was given a moment ago: asking without end would help nobody.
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

  /** Has the phone ask for its location, and goes on by itself once that is on. */
  async function switchOn(): Promise<void> {
    stopListening.current?.();
    stopListening.current = position.onSwitched((isOn) => {
      stopListening.current?.();
      if (isOn) newest.current.look();
    });
    await position.askToSwitchOn().catch(() => {}); // A no leaves the page as it is.
  }

  return {
    isLooking,
    problem,
    clearProblem: () => setProblem(null),
    look: useCallback(() => newest.current.look(), []),
    switchOn,
  };
}
