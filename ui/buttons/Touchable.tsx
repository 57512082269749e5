import type { ReactNode } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type Insets,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { spaceKey } from '../../platform/spaceKey';
import { isRepeated, RUN_PAUSE, useMeantPress } from './taps';

export interface TouchableProps {
  /** Accessibility label. Not needed if the content contains a text that explains the action. */
  label?: string;
  onPress?: () => void;
  /**
   * Consequence of a press, such as "Pay ₹ 500". Set this prop for payments and other actions that must not happen by
   * accident. The button then ignores taps that were probably meant for another button (see `taps.ts`).
   */
  binds?: string;
  onLongPress?: () => void;
  disabled?: boolean;
  pressedOpacity?: number;
  role?: AccessibilityRole;
  state?: Omit<AccessibilityState, 'busy'> & { busy?: undefined };
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/**
 * Props of a control that can be busy. The label is required, because Android would otherwise announce the control as
 * busy even after the request has finished.
 */
interface PerhapsBusy extends Omit<TouchableProps, 'state'> {
  label: string;
  state: AccessibilityState;
}

/** Minimum width and height of everything that can be pressed, in points. */
export const MIN_TOUCH_SIZE = 44;

/** Returns the `hitSlop` that extends a control of this height to `MIN_TOUCH_SIZE`. */
export const hitSlopFor = (height: number) => Math.max(0, (MIN_TOUCH_SIZE - height) / 2);

/**
 * Calls the handler without the press event, because a handler with optional parameters would use the event as its
 * first parameter.
 */
const withoutEvent = (handler: (() => void) | undefined) => handler && (() => handler());

/**
 * Base component for everything that can be pressed. It has an accessibility role and a label, and is dimmed while it
 * is pressed.
 */
export function Touchable({
  label,
  pressedOpacity = 0.8,
  role = 'button',
  state,
  onPress,
  binds,
  onLongPress,
  disabled = false,
  style,
  ...rest
}: TouchableProps | PerhapsBusy) {
  const pressMeant = useMeantPress(onPress, binds);
  const isChosen = role === 'radio' && state?.checked === true;
  const press =
    pressMeant &&
    (() => {
      // Ignores a quick second tap on a selected radio button, because the second tap would clear the selection.
      if (!isChosen || !isRepeated(RUN_PAUSE)) pressMeant();
    });
  return (
    <Pressable
      {...rest}
      {...(role !== 'button' && spaceKey(disabled ? undefined : press))}
      onPress={press}
      onLongPress={withoutEvent(onLongPress)}
      disabled={disabled}
      accessibilityRole={role}
      accessibilityLabel={label}
      aria-disabled={disabled}
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-expanded={state?.expanded}
      // `aria-selected` isn't allowed on buttons in browsers.
      aria-selected={role === 'button' ? undefined : state?.selected}
      accessibilityState={role === 'button' ? { selected: state?.selected } : undefined}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
