/*
 * Shows the slides of the introduction side by side in a paged scroll view, with a row of dots
 * below. The scroll position is turned into a slide index, which highlights a dot and is reported
 * to the parent through onSlide.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StoryIllustration } from '../../../shared/stories/StoryIllustration';
import type { IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * PlccStory uses the length of this list to recognise the last slide. The titles serve as React
 * keys, so they must differ.
 */
export const slides: readonly { icon: IconName; title: string; text: string }[] = [
  { icon: 'account-balance', title: 'Introducing \nVynCash', text: 'Direct cash transfer to Bank' },
  { icon: 'check-circle', title: 'Zero \nDocumentation', text: 'Pre approved Limit' },
  { icon: 'flash-on', title: 'Instant \nTransfer', text: 'Literally within seconds' },
  { icon: 'calendar-today', title: 'Flexible \nRepayments', text: 'Select from multiple \nEMI tenures' },
];

/**
 * Calls onSlide only when the index changes, so the first slide isn't reported when the page
 * opens.
 */
export function StorySlides({ onSlide }: { onSlide: (index: number) => void }) {
  const [shown, setShown] = useState(0);
  const show = (index: number) => {
    // One swipe causes many scroll events, and most of them round to the slide that is already
    // shown. An index without a slide, such as -1 or 4, is ignored too.
    if (index === shown || !slides[index]) return;
    setShown(index);
    onSlide(index);
  };
  // Rounding switches the slide halfway. On a screen 400 wide, an offset of 590 gives 1.475 and so
  // index 1, while 610 gives 1.525 and so index 2.
  return (
    <View style={styles.fill}>
      <ScrollView
        tabIndex={0}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.fill}
        contentContainerStyle={styles.slides}
        onScroll={({ nativeEvent }) => show(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH))}
      >
        {slides.map(({ icon, title, text }) => (
          <View key={title} style={styles.slide}>
            <StoryIllustration icon={icon} />
            <VynText size="xxl" fontStyle="bold" color="white" accessibilityRole="header">
              {title}
            </VynText>
            <VynText size="m" color="white">
              {text}
            </VynText>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {slides.map(({ title }, index) => (
          <View key={title} style={[styles.dot, index !== shown && styles.other]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Each slide must be exactly SCREEN_WIDTH wide, because the index is the scroll offset divided by
 * that width. A gap between the slides would shift the later ones.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  slides: { alignItems: 'center' },
  slide: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: THEME.bg_white },
  other: { opacity: 0.4 },
});
