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
  /** What a screen reader calls it; not needed where a text inside says it. */
  label?: string;
  onPress?: () => void;
  /** What a press does, such as "Pay ₹ 500", if it may bind the customer: it then needs a tap that was meant for it. */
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

/** Without a label Android would call it busy for good. */
interface PerhapsBusy extends Omit<TouchableProps, 'state'> {
  label: string;
  state: AccessibilityState;
}

/** The smallest side of anything that is pressed. */
export const MIN_TOUCH_SIZE = 44;

/** What is missing to the touch size on each side of something `height` units high. */
export const hitSlopFor = (height: number) => Math.max(0, (MIN_TOUCH_SIZE - height) / 2);

/** Without the platform's event: a handler with parameters of its own would take that for the first of them. */
const withoutEvent = (handler: (() => void) | undefined) => handler && (() => handler());

/** Whatever can be pressed: it has a role and a name and dims at once under the finger. */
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
      // The second tap of a double tap would take the choice away.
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
      // A browser's buttons know no "selected".
      aria-selected={role === 'button' ? undefined : state?.selected}
      accessibilityState={role === 'button' ? { selected: state?.selected } : undefined}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
