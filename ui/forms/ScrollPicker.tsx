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
  /** Accessibility label. */
  label: string;
  dataSource: readonly Item[];
  /** Index of the selected item. The wheel shows this item when it mounts. */
  selectedIndex: number;
  itemHeight: number;
  labelOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Called when the customer taps an item. The wheel then turns to this item. */
  onPress: (item: Item, index: number) => void;
  /**
   * Called when the customer has turned the wheel to another item. Without this function, the customer can only select
   * an item with a tap.
   */
  onValueChange?: (item: Item, index: number) => void;
}

/** Time after the last scroll event until the wheel counts as stopped, in milliseconds. */
const REST = 100;

/** Shows a wheel with three visible items, for example for choosing a month. If the items change, set a new `key`. */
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
  /**
   * Index of the item to which the wheel is turning after a tap. The items in between aren't selected, even if the
   * wheel turns slowly.
   */
  const heading = useRef<number | null>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  useEffect(() => () => clearTimeout(rest.current), []);

  // Allows a difference of one point, because a browser can stop slightly beside a row.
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
    // If a finger rests on the wheel, waits until the finger is lifted.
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
        // Scrolls to the initial row as soon as the rows are rendered.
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
              // The index makes the key unique, because two items can have the same text. The order of the items never
              // changes.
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
