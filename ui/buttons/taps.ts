import { useLayoutEffect, useRef } from 'react';
import { timeScale } from '../../core/requests/timing';
import { touchProps } from '../../platform/touches';

// This module ignores accidental taps. People tap twice, or keep tapping while a response is late, and the next tap
// must not press a button that has just appeared under the finger. Quick taps at the same place are called a run. All
// times are in milliseconds.

/** Maximum distance between two taps of a run, in points. */
const RUN_DISTANCE = 64;
/** Minimum distance between two taps that are meant for two neighbouring controls, in points. */
const NEIGHBOUR_DISTANCE = 24;
/** Maximum pause between two taps of a run. */
export const RUN_PAUSE = 750;
/** Maximum pause between the two taps of a double tap. */
const DOUBLE_TAP = 250;
/**
 * Time for which a button must be visible before a tap on it can trigger a payment or a similar action. A tap is called
 * calm if the pause before it is at least this long.
 */
const READING = 350;
/**
 * Time after which a button accepts calm taps that it has refused so far, because the customer must mean this button.
 */
const PATIENCE = 2000;

/** Pressable component. If its `binds` changes, the component counts as a new control. */
interface Control {
  binds?: string;
  shownAt: number;
  /** True after the component has unmounted or its `binds` has changed. */
  isGone?: boolean;
}

/** Series of quick taps at the same place. */
interface Run {
  startedAt: number;
  /** Control that the first tap hit. */
  firstHit?: Control;
  firstX: number;
  firstY: number;
  /** Place of the latest tap. */
  x: number;
  y: number;
  /** Start of the latest tap. */
  tappedAt: number;
  /** End of the latest tap. Undefined while the finger is down. */
  endedAt?: number;
  /** Start of the tap before the latest one. */
  previousAt: number;
  /** Pause before the latest tap. Infinity for the first tap. */
  pause: number;
  /** Time of the first refused tap. 0 if none was refused, or if the customer has tapped quickly since. */
  refusedAt: number;
}

let run: Run | undefined;

const now = () => Date.now() * timeScale.speed;

/** Props for the view that contains all pages and sheets: it reports every touch to this module. */
export const heard = touchProps({
  onStart(x, y) {
    const at = now();
    const pause = run ? at - (run.endedAt ?? run.tappedAt) : Infinity;
    run =
      run && pause <= RUN_PAUSE && Math.hypot(x - run.x, y - run.y) <= RUN_DISTANCE
        ? { ...run, x, y, tappedAt: at, endedAt: undefined, previousAt: run.tappedAt, pause }
        : {
            x,
            y,
            firstX: x,
            firstY: y,
            startedAt: at,
            tappedAt: at,
            previousAt: at,
            pause: Infinity,
            refusedAt: 0,
          };
    if (pause < READING) run.refusedAt = 0;
  },
  onEnd() {
    if (run) run.endedAt = now();
  },
});

/**
 * Returns the run to which the current press belongs. Returns undefined if the press comes from a key or a screen
 * reader.
 */
const pressingRun = () => (run && now() - (run.endedAt ?? now()) <= RUN_PAUSE ? run : undefined);

/** Returns true if the previous tap at the same place was less than `within` milliseconds ago. */
export const isRepeated = (within = DOUBLE_TAP): boolean => (pressingRun()?.pause ?? Infinity) < within;

function isMeant(control: Control): boolean {
  const taps = pressingRun();
  if (!taps) return true;
  if (taps.pause === Infinity) taps.firstHit = control;
  if (control.binds === undefined) {
    // The first tap may have closed a sheet that covered this control.
    const isUncovered = taps.previousAt === taps.startedAt && taps.firstHit?.isGone;
    return taps.pause >= DOUBLE_TAP || (control.shownAt <= taps.previousAt && !isUncovered);
  }
  // A quick tap on a neighbour of the first control is accepted, for example on a button below a checkbox. It isn't
  // accepted if the first control has disappeared, or if this control has moved to the place of the first tap.
  const isAimed = Math.hypot(taps.x - taps.firstX, taps.y - taps.firstY) >= NEIGHBOUR_DISTANCE;
  const hasReplaced = taps.firstHit && taps.firstHit !== control && (taps.firstHit.isGone || !isAimed);
  if (!hasReplaced && taps.startedAt - control.shownAt >= READING) return true;
  // Refused taps from before the control appeared don't count.
  if (taps.refusedAt < control.shownAt) taps.refusedAt = now();
  return now() - taps.refusedAt >= PATIENCE;
}

/**
 * Wraps the press handler of a control, so that accidental taps are ignored. `binds` says what a press commits the
 * customer to, such as "Pay ₹ 500". If `binds` changes, the control counts as new.
 */
export function useMeantPress(onPress: (() => void) | undefined, binds?: string) {
  const control = useRef<Control>({ binds, shownAt: Infinity });
  useLayoutEffect(() => {
    const shown: Control = { binds, shownAt: now() };
    control.current = shown;
    return () => {
      shown.isGone = true;
    };
  }, [binds]);
  return onPress && (() => isMeant(control.current) && onPress());
}
