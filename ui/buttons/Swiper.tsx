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
  /** The knob is taken hold of, and let go again too early. */
  onStart?: () => void;
  onFail?: () => void;
  /** Where the knob goes. */
  towards?: 'right' | 'left';
  width: number;
  /** The height, and the room of the knob. */
  size: number;
  /** Takes one swipe only. */
  canDisabled?: boolean;
}

const EDGE = 4;
/** The knob has to be let go at the end: one that is drawn back in time does nothing. */
const MIN_SWIPE = 0.9;

/** A slider that confirms: no press and no short stroke can set it off. */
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
      // A finger that is still down belongs to what was shown before.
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
        // The double tap of a screen reader: Android's is an action, an iPhone's a tap.
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={confirm}
        onAccessibilityTap={confirm}
        // In a browser, the focus that goes elsewhere at the press ends the stroke, as does selected text.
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
