import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { Touchable } from '../buttons/Touchable';
import { DIMENSIONS, THEME } from '../theme/THEME';

interface ScrollPickerProps<Item> {
  /** What is chosen, for a screen reader. */
  label: string;
  dataSource: readonly Item[];
  /** The one in the middle at first, and the one that is chosen. */
  selectedIndex: number;
  itemHeight: number;
  labelOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** The wheel goes to the one that was pressed. */
  onPress: (item: Item, index: number) => void;
  /** The wheel stands still. Without it only a press chooses, and what is in the middle means nothing. */
  onValueChange?: (item: Item, index: number) => void;
}

/** Milliseconds without a movement after which the wheel stands still. */
const REST = 100;

/** A wheel of three rows, which follow the finger without being drawn anew. Other items need another key. */
export function ScrollPicker<Item>({
  label,
  dataSource,
  selectedIndex,
  itemHeight,
  labelOf,
  renderItem,
  onPress,
  onValueChange,
}: ScrollPickerProps<Item>) {
  const wheel = useRef<ScrollView>(null);
  const [start] = useState(() => Math.min(Math.max(selectedIndex, 0), dataSource.length - 1) * itemHeight);
  const [offset] = useState(() => new Animated.Value(start));
  const position = useRef(start);
  /** The row that the wheel turns to by itself: none on the way there is chosen, however slowly it goes. */
  const heading = useRef<number | null>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  useEffect(() => () => clearTimeout(rest.current), []);

  // A browser lets it stand between two rows.
  const isAt = (index: number) => Math.abs(position.current - index * itemHeight) <= 1;
  const turnTo = (index: number) => {
    clearTimeout(rest.current);
    heading.current = isAt(index) ? null : index;
    wheel.current?.scrollTo({ y: index * itemHeight, animated: true });
  };
  const settle = () => {
    const nearest = Math.min(Math.max(Math.round(position.current / itemHeight), 0), dataSource.length - 1);
    const index = heading.current ?? nearest;
    heading.current = null;
    if (index !== selectedIndex) onValueChange?.(dataSource[index], index);
    if (!isAt(index)) turnTo(index);
  };
  const newest = useRef(settle);
  useEffect(() => {
    newest.current = settle;
  });
  const settleLater = () => {
    clearTimeout(rest.current);
    // The wheel must not turn under a finger that rests on it.
    if (!isHeld.current) rest.current = setTimeout(() => newest.current(), REST);
  };
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: displayInfo.nativeDriver,
      listener({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        position.current = nativeEvent.contentOffset.y;
        settleLater();
      },
    }),
  );

  return (
    <View style={{ height: itemHeight * 3 }}>
      <View style={[styles.middle, { top: itemHeight, height: itemHeight }]} />
      <Animated.ScrollView
        ref={wheel}
        // Where it starts, once there is something to scroll.
        onContentSizeChange={() => start > 0 && wheel.current?.scrollTo({ y: start, animated: false })}
        onScroll={onScroll}
        onScrollBeginDrag={() => {
          heading.current = null;
          isHeld.current = true;
          clearTimeout(rest.current);
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
          settleLater();
        }}
        scrollEventThrottle={16}
        snapToInterval={itemHeight}
        decelerationRate="fast"
        bounces={false}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        accessibilityRole={onValueChange && 'radiogroup'}
        accessibilityLabel={label}
        contentContainerStyle={{ paddingVertical: itemHeight }}
      >
        {dataSource.map((item, index) => {
          const inputRange = [index - 1, index, index + 1].map((place) => place * itemHeight);
          const along = (outputRange: number[]) =>
            offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
          return (
            <Animated.View
              // Two items may read the same; the list never changes its order.
              key={`${index} ${labelOf(item)}`}
              style={{ opacity: along([0.4, 1, 0.4]), transform: [{ scale: along([0.8, 1, 0.8]) }] }}
            >
              <Touchable
                role={onValueChange && 'radio'}
                label={labelOf(item)}
                state={onValueChange && { checked: index === selectedIndex }}
                onPress={() => {
                  onPress(item, index);
                  turnTo(index);
                }}
                style={[styles.item, { height: itemHeight }]}
              >
                {renderItem(item, index)}
              </Touchable>
            </Animated.View>
          );
        })}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  item: { alignItems: 'center', justifyContent: 'center' },
});
