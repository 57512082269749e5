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
  /** Index of the selected item. The wheel starts at this item. */
  selectedIndex: number;
  itemHeight: number;
  labelOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Called when the customer presses an item. The wheel then turns to that item. */
  onPress: (item: Item, index: number) => void;
  /** Called when the wheel has stopped at another item. Without this function, items are only selected with a press. */
  onValueChange?: (item: Item, index: number) => void;
}

/** Time without movement after which the wheel counts as stopped, in milliseconds. */
const REST = 100;

/** Shows a wheel with three visible rows. Set a new `key` if the items change. */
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
   * Index of the row to which the wheel is turning automatically. Rows in between aren't selected, however slowly the
   * wheel turns.
   */
  const heading = useRef<number | null>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  useEffect(() => () => clearTimeout(rest.current), []);

  // The tolerance is needed because a browser can stop between two rows.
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
