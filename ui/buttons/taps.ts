import { useLayoutEffect, useRef } from 'react';
import { timeScale } from '../../core/requests/timing';
import { touchProps } from '../../platform/touches';

// This module ignores accidental taps. For example, a customer taps "Buy" twice, and after the first tap a "Pay" button
// appears at the same place. The second tap must not pay.
//
// Quick taps at the same place are called a run. All times are in milliseconds.

/** Maximum distance between two taps of a run, in points. A run is a series of quick taps at the same place. */
const RUN_DISTANCE = 64;
/**
 * A quick tap on another control only counts if it is at least this far from the first tap, in points. Otherwise the
 * control may have moved under the customer's finger.
 */
const NEIGHBOUR_DISTANCE = 24;
/** Maximum pause between two taps of one series of quick taps, in milliseconds. */
export const RUN_PAUSE = 750;
/** Maximum pause between the two taps of a double tap. */
const DOUBLE_TAP = 250;
/**
 * Time for which a button must be visible before a tap on it can pay or confirm something, because the customer must be
 * able to read the button first.
 */
const READING = 350;
/**
 * Time in milliseconds after which a "Pay" button accepts taps again, counted from the first tap that it has ignored. A
 * button ignores taps if it has appeared under the customer's finger, because they may have been meant for the previous
 * button.
 */
const PATIENCE = 2000;

/**
 * Component that can be pressed. `binds` is the consequence of a press, such as "Pay ₹ 500". After a change of `binds`,
 * the component counts as a new control, because the customer must read the new text first.
 */
interface Control {
  binds?: string;
  shownAt: number;
  /** True after the component has unmounted, or after the consequence of a press (`binds`) has changed. */
  isGone?: boolean;
}

/** Series of quick taps at the same place. */
interface Run {
  startedAt: number;
  /** Control that received the first tap. */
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
  /** Time at which the tap before the latest tap started. */
  previousAt: number;
  /** Time from the end of the previous tap to the start of the latest tap. Infinity for the first tap of the run. */
  pause: number;
  /**
   * Time of the first ignored tap. 0 if no tap was ignored. Reset by quick taps, because only slow taps show that the
   * customer means the button.
   */
  refusedAt: number;
}

let run: Run | undefined;

const now = () => Date.now() * timeScale.speed;

/** Props for the view that contains all pages and sheets. They report each touch to this module. */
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
 * Returns the series of quick taps (`Run`) to which the current press belongs. Returns undefined if the press comes
 * from a keyboard or a screen reader.
 */
const pressingRun = () => (run && now() - (run.endedAt ?? now()) <= RUN_PAUSE ? run : undefined);

/** Returns true if the previous tap at the same place was less than `within` milliseconds ago. */
export const isRepeated = (within = DOUBLE_TAP): boolean => (pressingRun()?.pause ?? Infinity) < within;

function isMeant(control: Control): boolean {
  const taps = pressingRun();
  if (!taps) return true;
  if (taps.pause === Infinity) taps.firstHit = control;
  if (control.binds === undefined) {
    // True if the first tap has closed a sheet, and this control was below the sheet.
    const isUncovered = taps.previousAt === taps.startedAt && taps.firstHit?.isGone;
    return taps.pause >= DOUBLE_TAP || (control.shownAt <= taps.previousAt && !isUncovered);
  }
  // Accepts a quick tap on a second control beside the first one, for example on a button below a checkbox. Ignores the
  // tap if the first control has disappeared, or if the second control has moved to the place of the first tap.
  const isAimed = Math.hypot(taps.x - taps.firstX, taps.y - taps.firstY) >= NEIGHBOUR_DISTANCE;
  const hasReplaced = taps.firstHit && taps.firstHit !== control && (taps.firstHit.isGone || !isAimed);
  if (!hasReplaced && taps.startedAt - control.shownAt >= READING) return true;
  // Accepts the tap if this control ignored its first tap at least `PATIENCE` milliseconds ago. Taps that another
  // control ignored don't count.
  if (taps.refusedAt < control.shownAt) taps.refusedAt = now();
  return now() - taps.refusedAt >= PATIENCE;
}

/**
 * Returns a press handler that ignores accidental taps. `binds` is the consequence of a press, such as "Pay ₹ 500".
 * After a change of `binds`, taps are ignored for a moment, because the customer can't have read the new text yet.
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
