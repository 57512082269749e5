/*
 * Shows full-width slides in a paging list, with dots below. The scroll position decides which
 * slide is current: the timer only asks the list to scroll, and the resulting scroll events update
 * `current`, which starts the timer for the next slide. `current` also selects the scene that
 * plays, the wide dot and the slide that screen readers can reach.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Slide } from './dataObject';

const TURN_MS = 3750;
/**
 * The smaller limit wins, so the square scene fits both ways. On a screen of 400 by 800, the width
 * allows 344 and the height 336, so the size is 336.
 */
const SCENE_SIZE = Math.min(SCREEN_WIDTH * 0.86, SCREEN_HEIGHT * 0.42);

/** Slides that advance automatically. They stop at the last slide. */
export function Carousel({ slides }: { slides: readonly Slide[] }) {
  const [current, setCurrent] = useState(0);
  // True from the start of a drag until the finger lifts, which pauses the automatic turns.
  const [isHeld, setIsHeld] = useState(false);
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    if (isHeld || current === slides.length - 1) return;
    const turn = () =>
      list.current?.scrollTo({ x: (current + 1) * SCREEN_WIDTH, animated: !displayInfo.reducesMotion() });
    const timer = setTimeout(turn, TURN_MS);
    // Clears the pending turn when the slide changes or a drag starts. After either, the next
    // slide waits for the full time again.
    return () => clearTimeout(timer);
  }, [current, isHeld, slides.length]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH));

  return (
    <View style={styles.carousel}>
      <ScrollView
        tabIndex={0}
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={() => setIsHeld(true)}
        onScrollEndDrag={() => setIsHeld(false)}
      >
        {slides.map(({ key, text, subText2, Scene }, index) => (
          <View key={key} style={styles.slide} aria-hidden={index !== current}>
            <View style={styles.scene}>
              <Scene isPlaying={index === current} />
            </View>
            <View style={styles.texts}>
              <VynText accessibilityRole="header" style={styles.title}>
                {text}
              </VynText>
              <VynText size="m" color={THEME.text_body_main} style={styles.subtitle}>
                {subText2}
              </VynText>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} aria-hidden>
        {slides.map(({ key }, index) => (
          <View key={key} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Also the gap between dots. The current dot is twice as wide, 16 by 8.
 */
const DOT = 8;
const styles = StyleSheet.create({
  carousel: { flex: 1 },
  // In browsers, `flexGrow` gives the slide its full height, because browsers wrap each slide in an extra element.
  slide: { flexGrow: 1, width: SCREEN_WIDTH, alignItems: 'center', justifyContent: 'center' },
  scene: { width: SCENE_SIZE, height: SCENE_SIZE },
  // Height of the longest text, so that the pictures of all slides are at the same height.
  texts: { minHeight: 132, marginTop: DIMENSIONS.SPACING.xl },
  title: {
    fontFamily: THEME.text_mont_font_family_bold,
    fontSize: THEME.text_size_xxl,
    lineHeight: 36,
  },
  subtitle: { marginTop: DIMENSIONS.SPACING.sm, lineHeight: 24 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: DOT, paddingVertical: DIMENSIONS.SPACING.r },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: THEME.bg_grey },
  currentDot: { width: DOT * 2, backgroundColor: THEME.waitlist_blue },
});
