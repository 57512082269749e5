import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { Icon } from '../icons/Icon';
import { SHADOW, THEME } from '../theme/THEME';
import { useHeldList } from '../useHeldList';
import { AnimatedVynText } from '../VynText';

interface SwiperProps {
  text: string;
  onSwipeComplete: () => void;
  /** Called when the customer touches the knob. If they release the knob too early, `onFail` is called. */
  onStart?: () => void;
  onFail?: () => void;
  towards?: 'right' | 'left';
  width: number;
  /** Height of the slider and width of its knob. */
  size: number;
  /** True if the customer can swipe only once. */
  canDisabled?: boolean;
}

const EDGE = 4;
/**
 * Part of the track over which the customer must drag the knob before they release it: 0.9 is 90 %. Dragging the knob
 * back cancels the swipe.
 */
const MIN_SWIPE = 0.9;

/** Slider that confirms an action, such as a payment. A tap or a short swipe doesn't confirm the action. */
export function Swiper({
  text,
  onSwipeComplete,
  onStart,
  onFail,
  towards = 'right',
  width,
  size,
  canDisabled = false,
}: SwiperProps) {
  const travel = width - size;
  const side = towards === 'right' ? 1 : -1;
  const [offset] = useState(() => new Animated.Value(0));
  const isDone = useRef(false);
  const newest = useRef({ onSwipeComplete, onStart, onFail });
  useEffect(() => {
    newest.current = { onSwipeComplete, onStart, onFail };
  });
  useEffect(
    () => () => {
      // After the slider has unmounted, the end of a running swipe must not confirm the action.
      isDone.current = true;
    },
    [],
  );

  const confirm = () => {
    if (isDone.current) return;
    isDone.current = canDisabled;
    newest.current.onSwipeComplete();
  };

  const keys = {
    onKeyDown({ nativeEvent: { key } }: { nativeEvent: { key: string } }) {
      if (key === 'Enter') confirm();
    },
  };

  const list = useHeldList();
  const [responder] = useState(() => {
    const moveTo = (toValue: number) =>
      Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: displayInfo.nativeDriver }).start();
    const along = (dx: number) => Math.min(Math.max(dx * side, 0), travel);
    const reset = () => {
      list.release();
      moveTo(0);
      newest.current.onFail?.();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !isDone.current,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        list.hold(event);
        newest.current.onStart?.();
      },
      onPanResponderMove: (_, { dx }) => offset.setValue(along(dx)),
      onPanResponderRelease: (_, { dx }) => {
        if (along(dx) < travel * MIN_SWIPE) return reset();
        list.release();
        moveTo(travel);
        confirm();
      },
      onPanResponderTerminate: reset,
    });
  });

  return (
    <View style={[styles.track, { width, height: size, borderRadius: size / 2 }]}>
      <AnimatedVynText
        fontStyle="bold"
        color="white"
        style={{ opacity: offset.interpolate({ inputRange: [0, travel / 2], outputRange: [1, 0] }) }}
      >
        {text}
      </AnimatedVynText>
      <Animated.View
        testID="knob"
        accessible
        accessibilityRole="button"
        accessibilityLabel={text}
        // Handles the double tap of screen readers, which Android reports as an action and iOS as a tap.
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={confirm}
        onAccessibilityTap={confirm}
        // Makes the knob focusable in browsers. Otherwise, touching the knob would move the focus or select text, and
        // the browser would cancel the swipe.
        focusable
        {...keys}
        {...responder.panHandlers}
        style={[
          styles.knob,
          { width: size - 2 * EDGE, height: size - 2 * EDGE, borderRadius: size / 2 },
          { [towards === 'right' ? 'left' : 'right']: EDGE },
          { transform: [{ translateX: Animated.multiply(offset, side) }] },
        ]}
      >
        <Icon
          name={towards === 'right' ? 'arrow-forward' : 'arrow-back'}
          color={THEME.waitlist_blue}
          strokeWidth={2.5}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', backgroundColor: THEME.waitlist_blue, userSelect: 'none' },
  knob: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
});
