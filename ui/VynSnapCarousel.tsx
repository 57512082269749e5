import { type ReactElement, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from './theme/THEME';

interface VynSnapCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  initialIndex?: number;
  /** Index of the visible card. The parent component stores the index and updates it in `setDotIndex`. */
  dotIndex: number;
  setDotIndex: (index: number) => void;
}

const CARD_WIDTH = SCREEN_WIDTH * 0.8;
const GAP = SCREEN_WIDTH * 0.05;
const STEP = CARD_WIDTH + GAP;

/**
 * Delay before the carousel scrolls to `initialIndex`, in milliseconds. The page's opening animation must end first.
 */
const UNTIL_FIRST = 500;

/** Shows one card at a time in the centre of the screen, with dots below. */
export function VynSnapCarousel<Item>({
  data,
  renderItem,
  initialIndex = 0,
  dotIndex,
  setDotIndex,
}: VynSnapCarouselProps<Item>) {
  const list = useRef<ScrollView>(null);
  const first = useRef(initialIndex);
  useEffect(() => {
    if (first.current === 0) return;
    const timer = setTimeout(
      () => list.current?.scrollTo({ x: first.current * STEP, animated: true }),
      UNTIL_FIRST,
    );
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={list}
        testID="snapCarousel"
        // Makes the carousel focusable with a keyboard, because the cards may contain no focusable element.
        tabIndex={0}
        horizontal
        // Uses `snapToInterval`, because iPhones ignore `disableIntervalMomentum` with `snapToOffsets`, and a quick
        // swipe would then skip cards.
        snapToInterval={STEP}
        decelerationRate="fast"
        disableIntervalMomentum
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const index = Math.round(nativeEvent.contentOffset.x / STEP);
          const seen = Math.min(Math.max(index, 0), data.length - 1);
          if (seen !== dotIndex) setDotIndex(seen);
        }}
        contentContainerStyle={styles.cards}
      >
        {data.map((item, index) => (
          <View key={index} style={styles.slot}>
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {data.map((_, index) => (
          <View key={index} style={[styles.dot, index !== dotIndex && styles.other]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { width: SCREEN_WIDTH },
  cards: { gap: GAP, paddingHorizontal: SCREEN_WIDTH * 0.1, paddingVertical: 20 },
  slot: { width: CARD_WIDTH },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 10 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: THEME.bg_button },
  other: {
    width: 5,
    height: 5,
    backgroundColor: THEME.bg_button_gray,
    opacity: 0.8,
    transform: [{ scale: 0.6 }],
  },
});
