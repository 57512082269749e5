import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { graphics } from '../../../../platform/graphics';
import { Icon } from '../../../../ui/icons/Icon';
import { SHADOW, THEME } from '../../../../ui/theme/THEME';
import { AnimatedVynText } from '../../../../ui/VynText';

interface SwiperProps {
  text: string;
  onSwipeComplete: () => void;
  width: number;
  /** The height, and the room of the knob. */
  size: number;
  /** Takes one swipe only. */
  canDisabled?: boolean;
}

const EDGE = 4;
/** The knob has to be let go at the end: one that is drawn back in time does nothing. */
const END = 0.9;

/** A slider that confirms: no press and no short stroke can set it off. */
export function Swiper({ text, onSwipeComplete, width, size, canDisabled = false }: SwiperProps) {
  const travel = width - size;
  const [offset] = useState(() => new Animated.Value(0));
  const isDone = useRef(false);
  const complete = useRef(onSwipeComplete);
  useEffect(() => {
    complete.current = onSwipeComplete;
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
    complete.current();
  };

  const [responder] = useState(() => {
    const moveTo = (toValue: number) =>
      Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: graphics.nativeDriver }).start();
    const along = (dx: number) => Math.min(Math.max(dx, 0), travel);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !isDone.current,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => offset.setValue(along(dx)),
      onPanResponderRelease: (_, { dx }) => {
        const isAtEnd = along(dx) >= travel * END;
        moveTo(isAtEnd ? travel : 0);
        if (isAtEnd) confirm();
      },
      onPanResponderTerminate: () => moveTo(0),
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
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={confirm}
        // In a browser, the focus that goes elsewhere at the press ends the stroke, as does selected text.
        focusable
        {...responder.panHandlers}
        style={[
          styles.knob,
          { width: size - 2 * EDGE, height: size - 2 * EDGE, borderRadius: size / 2 },
          { transform: [{ translateX: offset }] },
        ]}
      >
        <Icon name="arrow-forward" color={THEME.waitlist_blue} strokeWidth={2.5} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', backgroundColor: THEME.waitlist_blue, userSelect: 'none' },
  knob: {
    position: 'absolute',
    left: EDGE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
});
