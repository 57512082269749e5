import { createContext, use, useLayoutEffect, useRef } from 'react';
import { timeScale } from '../../core/requests/timing';
import { touchProps } from '../../platform/touches';

// This module ignores accidental taps. For example, a customer taps "Buy" twice, and after the first tap a "Pay" button
// appears at the same place. The second tap must not pay.
//
// Quick taps at the same place are called a run. All times are in milliseconds.

/** Maximum distance between two taps of a run, in points. A run is a series of quick taps at the same place. */
const RUN_DISTANCE = 64;
/**
 * Minimum distance between quick taps on two different controls, in points. If the second tap is closer, it is ignored,
 * because the second control may have moved under the customer's finger.
 */
const NEIGHBOUR_DISTANCE = 24;
/** Maximum pause between two taps of one series of quick taps, in milliseconds. */
export const RUN_PAUSE = 750;
/** Maximum pause between the two taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 250;
/**
 * Time in milliseconds for which a button must be visible before a tap on it can pay or confirm something. The customer
 * needs this time to read the button.
 */
const READING = 350;
/**
 * Like `READING`, for buttons in a row of a list that can move (see `RowPlace`). This time is longer, because the
 * customer may already have been about to tap when the row moved.
 */
const ROW_READING = 700;
/**
 * Time from the first ignored tap until a "Pay" button accepts taps again, in milliseconds. Taps are ignored if the
 * button has just appeared under the customer's finger, because they may have been meant for the previous button.
 */
const PATIENCE = 2000;

/**
 * Position of a row in a list, such as its index. If rows can disappear from a list, wrap each row in this context. When
 * the value changes, the buttons of the row ignore taps for a moment, because these taps may have been meant for the row
 * that was there before.
 */
export const RowPlace = createContext<number | string | undefined>(undefined);

/**
 * Component that can be pressed. `binds` says what a press does, such as "Pay ₹ 500". If `binds` or `place` changes, the
 * component gets a new `Control`, because the customer needs time to notice the change.
 */
interface Control {
  binds?: string;
  /** Value of `RowPlace`. */
  place?: number | string;
  shownAt: number;
  /** True after the component has unmounted, or `binds` or `place` has changed. */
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
  /** Start of the previous tap. Equal to `tappedAt` for the first tap of the run. */
  previousAt: number;
  /** Time between the previous tap and the latest tap, in milliseconds. Infinity if the series has only one tap. */
  pause: number;
  /**
   * Time of the first ignored tap, or 0 if no tap was ignored. A quick tap resets this time to 0, because only slow
   * taps show that the customer really means the button.
   */
  refusedAt: number;
}

let run: Run | undefined;

/** Doesn't use `Date.now`, because buttons would ignore all taps after the phone's clock was set back. */
const now = () => performance.now() * timeScale.speed;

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

/** Returns true if the latest tap of `taps` was meant for `control`. `at` is the time of the press. */
export function isMeant(control: Control, taps: Run, at: number): boolean {
  if (control.binds === undefined) {
    // True if the first tap has closed a sheet, and this control was below the sheet.
    const isUncovered = taps.previousAt === taps.startedAt && taps.firstHit?.isGone;
    return taps.pause >= DOUBLE_TAP || (control.shownAt <= taps.previousAt && !isUncovered);
  }
  // The customer may have tapped another control first, for example a checkbox above this button. A quick tap on this
  // button then only counts if the checkbox is still there and the finger has moved.
  const isAimed = Math.hypot(taps.x - taps.firstX, taps.y - taps.firstY) >= NEIGHBOUR_DISTANCE;
  const hasReplaced = taps.firstHit && taps.firstHit !== control && (taps.firstHit.isGone || !isAimed);
  const reading = control.place === undefined ? READING : ROW_READING;
  if (!hasReplaced && taps.startedAt - control.shownAt >= reading) return true;
  // Accepts a slow tap if `PATIENCE` has passed since the first tap that this control has ignored. If `refusedAt` is
  // earlier than `shownAt`, this control hasn't ignored a tap yet.
  return taps.refusedAt >= control.shownAt && at - taps.refusedAt >= PATIENCE;
}

/** Calls `onPress`, unless the customer probably meant another control. */
function press(control: Control, onPress: () => void): void {
  const taps = pressingRun();
  if (taps?.pause === Infinity) taps.firstHit = control;
  const at = now();
  if (!taps || isMeant(control, taps, at)) onPress();
  else if (control.binds !== undefined && taps.refusedAt < control.shownAt) taps.refusedAt = at;
}

/**
 * Returns a press handler that ignores accidental taps. `binds` is a text that says what a press does, such as "Pay ₹
 * 500". If this text changes, taps are ignored for a moment, because the customer can't have read it yet.
 */
export function useMeantPress(onPress: (() => void) | undefined, binds?: string) {
  const rowPlace = use(RowPlace);
  // Without `binds`, nothing has to be read again after the row has moved.
  const place = binds === undefined ? undefined : rowPlace;
  const control = useRef<Control>({ binds, shownAt: Infinity });
  useLayoutEffect(() => {
    const shown: Control = { binds, place, shownAt: now() };
    control.current = shown;
    return () => {
      shown.isGone = true;
    };
  }, [binds, place]);
  return onPress && (() => press(control.current, onPress));
}
