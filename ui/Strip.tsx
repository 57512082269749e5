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
  isHorizontal?: boolean;
  gap?: number;
  /** From how many items on a bar under the strip shows how far it was moved. */
  indicatorFrom?: number;
  /** How long the bar's thumb is. */
  thumb?: number;
  /** Through it the host scrolls the strip. */
  listRef?: Ref<FlatList>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Of items without a gap: which one is seen, once they have come to rest. */
  onPage?: (index: number) => void;
}

/** How long they stand still until then, in milliseconds. */
const STILL = 120;

/** Items in a row that is wider than the page. */
export function Strip<Item>({
  data,
  renderItem,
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
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => renderItem(item, index)}
        horizontal={isHorizontal}
        // Items without a gap are pages, of which one is seen at a time.
        pagingEnabled={isHorizontal && gap === 0}
        bounces={false}
        overScrollMode="never"
        // On Android a pager around the strip would take the swipe.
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
  /** How far the strip scrolls; not above 0 where everything fits. */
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
/** Room for the items' shadows, which a list would cut off. */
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
