import { type ReactElement, type Ref, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { displayInfo } from '../platform/displayInfo';
import { useStableCallback } from './forms/useStableCallback';
import { THEME } from './theme/THEME';

interface StripProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Returns the React key of an item. By default, the key is the item's index. */
  keyExtractor?: (item: Item, index: number) => string;
  isHorizontal?: boolean;
  gap?: number;
  /** Minimum number of items for which a scroll indicator is shown below the strip. */
  indicatorFrom?: number;
  /** Width of the scroll indicator's thumb. */
  thumb?: number;
  listRef?: Ref<FlatList>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Called with the index of the visible item when scrolling has stopped. Only works if `gap` is 0. */
  onPage?: (index: number) => void;
}

/** Delay between the last scroll event and the call of `onPage`, in milliseconds. */
const STILL = 120;

/**
 * Shows items in a scrollable row with a scroll indicator. If `isHorizontal` is false, shows a column without an
 * indicator.
 */
export function Strip<Item>({
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  isHorizontal = true,
  gap = 20,
  indicatorFrom = 2,
  thumb = TRACK / 2,
  listRef,
  contentStyle,
  onPage,
}: StripProps<Item>) {
  const offset = useRef(new Animated.Value(0)).current;
  const [contentWidth, setContentWidth] = useState(1);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);
  const tellPage = useStableCallback((x: number) => {
    if (!onPage) return;
    clearTimeout(resting.current);
    resting.current = setTimeout(() => onPage(Math.round((x * data.length) / contentWidth)), STILL);
  });
  const onScroll = useRef(
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: displayInfo.nativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        tellPage(nativeEvent.contentOffset.x),
    }),
  ).current;

  return (
    <View>
      <Animated.FlatList
        ref={listRef}
        data={data}
        keyExtractor={(item, index) => keyExtractor(item, index)}
        renderItem={({ item, index }) => renderItem(item, index)}
        horizontal={isHorizontal}
        // If there is no gap, each item counts as a page, and each swipe moves the strip by one page.
        pagingEnabled={isHorizontal && gap === 0}
        bounces={false}
        overScrollMode="never"
        // Without this prop, an outer pager would handle the swipe on Android.
        nestedScrollEnabled={contentWidth > visibleWidth}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
        style={styles.list}
        contentContainerStyle={[styles.items, { gap }, contentStyle]}
      />
      {isHorizontal && data.length >= indicatorFrom && (
        <ScrollIndicator offset={offset} hiddenWidth={contentWidth - visibleWidth} thumb={thumb} />
      )}
    </View>
  );
}

interface ScrollIndicatorProps {
  offset: Animated.Value;
  /** Width of the content minus the visible width. 0 or less if all items fit. */
  hiddenWidth: number;
  thumb: number;
}

function ScrollIndicator({ offset, hiddenWidth, thumb }: ScrollIndicatorProps) {
  const translateX = offset.interpolate({
    inputRange: [0, Math.max(hiddenWidth, 1)],
    outputRange: [0, TRACK - thumb],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.thumb, { width: thumb, transform: [{ translateX }] }]} />
    </View>
  );
}

const TRACK = 75;
/** Space above and below the items for their shadows, because a list cuts off everything outside its bounds. */
const SHADOW_ROOM = 10;
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -SHADOW_ROOM },
  items: { paddingVertical: SHADOW_ROOM },
  track: {
    width: TRACK,
    height: 4,
    marginTop: '4%',
    alignSelf: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: THEME.bg_grey,
  },
  thumb: { height: 4, borderRadius: 8, backgroundColor: THEME.bg_button },
});
