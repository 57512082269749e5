import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from './theme/THEME';

export interface LoopingPagerHandle {
  toFirst(): void;
}

interface LoopingPagerProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  ref?: Ref<LoopingPagerHandle>;
}

/** Delay between the last scroll event and the update of the current page, in milliseconds. */
const STILL = 120;

/**
 * Shows pages as wide as the screen, with dots for the current page. If the customer swipes past the last page, the
 * first page follows.
 */
export function LoopingPager<Item>({ data, renderItem, ref }: LoopingPagerProps<Item>) {
  const list = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const count = data.length;
  const isEndless = count > 1;
  // Adds a copy of the last page before the first page, and a copy of the first page after the last page. If the
  // customer stops at a copy, the pager jumps to the original page.
  const places = isEndless ? [count - 1, ...data.keys(), 0] : [...data.keys()];

  const jumpTo = (page: number) =>
    list.current?.scrollTo({ x: (isEndless ? page + 1 : page) * SCREEN_WIDTH, animated: false });
  useImperativeHandle(ref, () => ({
    toFirst() {
      jumpTo(0);
      setIndex(0);
    },
  }));

  const settle = (offset: number) => {
    const place = Math.round(offset / SCREEN_WIDTH);
    const page = places[place] ?? 0;
    setIndex(page);
    if (isEndless && (place === 0 || place === count + 1)) jumpTo(page);
  };

  return (
    <View>
      <ScrollView
        ref={list}
        // Makes the pager focusable with a keyboard, because the pages may contain no focusable element.
        tabIndex={0}
        horizontal
        pagingEnabled
        // Without this prop, an outer pager would handle the swipe on Android.
        nestedScrollEnabled={isEndless}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: isEndless ? SCREEN_WIDTH : 0, y: 0 }}
        onLayout={() => jumpTo(index)}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          clearTimeout(settling.current);
          settling.current = setTimeout(() => settle(x), STILL);
        }}
      >
        {places.map((page, place) => {
          const isCopy = isEndless && (place === 0 || place === count + 1);
          const isNear = Math.abs(place - (isEndless ? index + 1 : index)) <= 1 || (isCopy && index === page);
          return (
            <View
              // The first and the last page each have a copy, so that the pager seems endless. A copy needs its own
              // key, because the original page already uses the page number as its key.
              key={isCopy ? `copy ${place}` : page}
              aria-hidden={isCopy}
              importantForAccessibility={isCopy ? 'no-hide-descendants' : 'auto'}
              style={styles.page}
            >
              {isNear && renderItem(data[page], page)}
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.dots}>
        {data.map((_, page) => (
          <View key={page} style={[styles.dot, page !== index && styles.other]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 15 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: THEME.bg_button },
  other: { backgroundColor: THEME.bg_button_gray, opacity: 0.8, transform: [{ scale: 0.6 }] },
});
