/*
 * Turns drags, arrow keys and accessibility actions into values that lie whole steps above `min`.
 * All three go through `change`, which rounds the wanted value, ignores it if nothing changes, and
 * otherwise stores and reports it. The gesture handlers are created once and therefore read
 * current values and callbacks from `newest`. A drag calls `onValuesChangeStart`, then
 * `onChangeValue` for each new value, then `onValuesChangeFinish`; keys and accessibility actions
 * skip the start callback.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { useHeldList } from '../useHeldList';
import { StepDashes } from './StepDashes';

interface HorizontalSliderProps {
  /** Accessibility label. */
  label: string;
  /** Returns the text that screen readers read for a value, such as "₹ 5,000". */
  textOf?: (value: number) => string;
  min?: number;
  max: number;
  /**
   * Must be greater than 0, because distances are divided by it.
   */
  step?: number;
  /** Initial value. Later changes of this prop don't move the slider. */
  initialValue?: number;
  width?: number;
  onChangeValue: (value: number) => void;
  onValuesChangeStart?: () => void;
  /**
   * Called after each drag, key step or accessibility action, even if the value is the same as
   * before.
   */
  onValuesChangeFinish?: (value: number) => void;
  showStepDashes?: boolean;
  /** True if the slider's first dash is short. Long and short dashes alternate. */
  invertDashes?: boolean;
  /**
   * Takes the place of the carets. It gets no props, so it isn't told whether the slider is held.
   */
  customMarker?: ComponentType;
  trackStyle?: StyleProp<ViewStyle>;
  selectedStyle?: StyleProp<ViewStyle>;
}

const stepsByKey: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** Shows a slider for choosing a value in steps. The customer drags the marker or uses the arrow keys. */
export function HorizontalSlider({
  label,
  textOf = String,
  min = 0,
  max,
  step = 1,
  initialValue = 0,
  width = SCREEN_WIDTH - 40,
  onChangeValue,
  onValuesChangeStart,
  onValuesChangeFinish,
  showStepDashes = false,
  invertDashes = false,
  customMarker: Marker,
  trackStyle,
  selectedStyle,
}: HorizontalSliderProps) {
  // An initial value of 0, which is also the default, gives `min`: with a `min` of 500, the slider
  // starts at 500. Other values are used without rounding or limiting, so they should already fit
  // the steps.
  const [value, setValue] = useState(initialValue || min);
  const [isHeld, setIsHeld] = useState(false);
  const range = max - min;
  // The last full step, which can be below `max`. With `min` 1000, `max` 10000 and `step` 2000,
  // 4.5 steps fit, so the highest value is 9000 and the marker stops short of the track's end.
  const highest = min + Math.floor(range / step) * step;

  // Counts steps from `min` instead of 0. With `min` 500 and `step` 1000, a wanted 2100 is 1.6
  // steps away, which rounds to 2 and gives 2500.
  const nearest = (wanted: number) =>
    Math.min(Math.max(min + Math.round((wanted - min) / step) * step, min), highest);
  const change = (wanted: number) => {
    const next = nearest(wanted);
    // A drag sends many moves within one step. Without this line, each of them would call
    // `onChangeValue` again.
    if (next === value) return;
    setValue(next);
    onChangeValue(next);
  };
  const drawn = { value, range, width, change, onValuesChangeStart, onValuesChangeFinish };
  const newest = useRef(drawn);
  // Runs after each render. Without it, the handlers would keep working with the value and
  // callbacks of the first render.
  useEffect(() => {
    newest.current = drawn;
  });

  const list = useHeldList();
  const [responder] = useState(() => {
    // Value at the start of the drag. `dx` is the total distance since then, so adding it to the
    // current value would count the same distance repeatedly.
    let heldAt = 0;
    // Both release and termination lead here, because the hold on the list and `isHeld` must be
    // undone however the drag ends.
    const end = () => {
      list.release();
      setIsHeld(false);
      newest.current.onValuesChangeFinish?.(newest.current.value);
    };
    return PanResponder.create({
      // Claims the touch only after more than 3 points of mostly horizontal movement, which leaves
      // vertical swipes to a surrounding list.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 3 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        list.hold(event);
        heldAt = newest.current.value;
        setIsHeld(true);
        newest.current.onValuesChangeStart?.();
      },
      // Dragging across the full width covers the full range. With a width of 300 and a range of
      // 9000, 100 points add 3000 before rounding.
      onPanResponderMove: (_, { dx }) =>
        newest.current.change(heldAt + (dx / newest.current.width) * newest.current.range),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  });

  // Moves the marker with the arrow keys. Also calls `onValuesChangeFinish`, because each key press is a complete
  // change.
  const move = (steps: number) => {
    change(value + steps * step);
    // `value` is still the old one here, since the state changes with the next render. The new
    // value is therefore calculated again.
    onValuesChangeFinish?.(nearest(value + steps * step));
  };
  const keys = {
    onKeyDown({ nativeEvent: { key } }: { nativeEvent: { key: string } }) {
      // Keys without an entry of their own in `stepsByKey`, such as Tab, do nothing.
      if (Object.hasOwn(stepsByKey, key)) move(stepsByKey[key]);
    },
  };
  // Center of the marker, in points from the left edge. The check avoids a division by zero if
  // `min` equals `max`, in which case the slider itself isn't rendered either.
  const left = range > 0 ? ((value - min) / range) * width : 0;

  return (
    <View style={{ width }}>
      {showStepDashes && <StepDashes {...{ min, max, step, value }} isInverted={invertDashes} />}
      {range > 0 && (
        <View
          {...responder.panHandlers}
          accessible
          tabIndex={0}
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          aria-valuemin={min}
          aria-valuemax={highest}
          aria-valuenow={value}
          aria-valuetext={textOf(value)}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1)}
          {...keys}
          style={styles.slider}
        >
          <View style={[styles.track, trackStyle]} />
          <View style={[styles.track, styles.selected, selectedStyle, { width: left }]} />
          <View style={[styles.marker, { left: left - MIN_TOUCH_SIZE / 2 }]}>
            {Marker ? <Marker /> : <Carets isHeld={isHeld} />}
          </View>
        </View>
      )}
    </View>
  );
}

const Carets = ({ isHeld }: { isHeld: boolean }) => (
  <View style={[styles.carets, { borderColor: isHeld ? THEME.slider_blue : THEME.bg_black }]}>
    <Icon name="chevron-left" size={18} color={THEME.text_white} />
    <Icon name="chevron-right" size={18} color={THEME.text_white} />
  </View>
);

/**
 * The selected part lies over the track and reuses its style. Later styles win, so it gets its own
 * color, and the width set during rendering replaces the 100%.
 */
const styles = StyleSheet.create({
  slider: { height: MIN_TOUCH_SIZE, justifyContent: 'center', userSelect: 'none' },
  track: {
    position: 'absolute',
    width: '100%',
    height: 4,
    borderRadius: 5,
    backgroundColor: THEME.slider_gray,
  },
  selected: { backgroundColor: THEME.slider_blue },
  marker: {
    position: 'absolute',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  carets: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: MIN_TOUCH_SIZE / 2,
    backgroundColor: THEME.bg_black,
  },
});
