import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { graphics } from '../../../platform/graphics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Slot } from './formatTimeList';
import { TimePeriod } from './TimePeriod';

interface TimeSelectorListProps {
  timeSlots: readonly Slot[];
  selectedSlot: Slot;
  onSelect: (slot: Slot) => void;
}

export const ROW = 48;
/** Milliseconds without a movement after which the wheel stands still. */
const REST = 100;

/**
 * A wheel of times: the one in its middle is chosen when it stands still, or one is pressed. The rows follow the finger
 * without being drawn anew. Other slots need another key.
 */
export function TimeSelectorList({ timeSlots, selectedSlot, onSelect }: TimeSelectorListProps) {
  const wheel = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const position = useRef(0);
  /** The row that the wheel turns to by itself: none on the way there is chosen, however slowly it goes. */
  const heading = useRef<number | null>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  // A browser lets it stand between two rows.
  const isAt = (index: number) => Math.abs(position.current - index * ROW) <= 1;
  const turnTo = (index: number) => {
    clearTimeout(rest.current);
    heading.current = isAt(index) ? null : index;
    onSelect(timeSlots[index]);
    wheel.current?.scrollTo({ y: index * ROW, animated: true });
  };
  const settle = () => {
    const nearest = Math.min(Math.max(Math.round(position.current / ROW), 0), timeSlots.length - 1);
    const index = heading.current ?? nearest;
    heading.current = null;
    if (timeSlots[index] !== selectedSlot || !isAt(index)) turnTo(index);
  };
  const newest = useRef(settle);
  useEffect(() => {
    newest.current = settle;
  });
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: graphics.nativeDriver,
      listener({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        position.current = nativeEvent.contentOffset.y;
        clearTimeout(rest.current);
        rest.current = setTimeout(() => newest.current(), REST);
      },
    }),
  );

  return (
    <View style={styles.row}>
      <View style={styles.side} />
      <View style={styles.wheel}>
        <View style={styles.middle} />
        <Animated.ScrollView
          ref={wheel}
          onScroll={onScroll}
          onScrollBeginDrag={() => {
            heading.current = null;
          }}
          scrollEventThrottle={16}
          snapToInterval={ROW}
          decelerationRate="fast"
          bounces={false}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          accessibilityRole="radiogroup"
          accessibilityLabel="Select Time"
          contentContainerStyle={styles.rows}
        >
          {timeSlots.map((slot, index) => {
            const inputRange = [index - 1, index, index + 1].map((place) => place * ROW);
            const along = (outputRange: number[]) =>
              offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
            return (
              <Animated.View
                key={slot.slotId}
                style={{ opacity: along([0.4, 1, 0.4]), transform: [{ scale: along([0.8, 1, 0.8]) }] }}
              >
                <Touchable
                  role="radio"
                  label={`${slot.time} ${slot.period}`}
                  state={{ checked: slot === selectedSlot }}
                  onPress={() => turnTo(index)}
                  style={styles.slot}
                >
                  <VynText size="xl" fontStyle="bold" color="primary" numberOfLines={1} adjustsFontSizeToFit>
                    {slot.time}
                  </VynText>
                </Touchable>
              </Animated.View>
            );
          })}
        </Animated.ScrollView>
      </View>
      <View style={styles.side}>
        <TimePeriod period={selectedSlot.period} height={ROW} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: DIMENSIONS.CONTAINER_WIDTH, height: ROW * 3, flexDirection: 'row' },
  side: { flex: 1, justifyContent: 'center' },
  wheel: { flex: 4 },
  middle: {
    position: 'absolute',
    top: ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  rows: { paddingVertical: ROW },
  slot: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
