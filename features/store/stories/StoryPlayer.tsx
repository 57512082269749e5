/*
 * Lays story pages side by side in a paging scroll view, with a page indicator and one button on
 * top. The scroll position is the source of everything that moves: `offset` drives the ring, the
 * texts and the pictures without a render. The same scroll event also gives the rounded page
 * index, which decides the button's label and action. The button never sets the index itself; it
 * scrolls, and the scroll event updates the index.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { AnimatedVynText } from '../../../ui/VynText';
import { StoryHero } from './StoryHero';
import type { StoryPage } from './storyPages';

interface StoryPlayerProps {
  /**
   * Titles must differ within a story, because they are the React keys of the pages and of the
   * dots.
   */
  pages: readonly StoryPage[];
  /**
   * Called when the button is pressed on the last page. The pages stay on screen until the parent
   * replaces them.
   */
  onEnd: () => void;
  /**
   * Disables and dims the button, so that a second press can't call `onEnd` while the parent is
   * working.
   */
  isBusy: boolean;
}

/** Shows an introduction with several pages. The customer swipes or presses the button to continue. */
export function StoryPlayer({ pages, onEnd, isBusy }: StoryPlayerProps) {
  const strip = useRef<ScrollView>(null);
  // The initialiser function runs once, so all renders share one animated value.
  const [offset] = useState(() => new Animated.Value(0));
  const [index, setIndex] = useState(0);
  const { bottom } = useInsets();
  // Kept in a ref so that the scroll view has the same handler on each render. This works because
  // `offset` and `setIndex` never change.
  const onScroll = useRef(
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: displayInfo.nativeDriver,
      // The index changes halfway between two pages. With a width of 400, x = 190 gives 0 and x =
      // 210 gives 1. Most scroll events yield the same index, and React then skips the update.
      listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
        setIndex(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH)),
    }),
  ).current;
  const turn = () => {
    // `>=` also covers an index past the last page, and an empty list: 0 >= -1 ends the story at
    // once.
    if (index >= pages.length - 1) onEnd();
    else strip.current?.scrollTo({ x: (index + 1) * SCREEN_WIDTH, animated: true });
  };

  // The indicator lies over the pages but ignores touches, so a swipe that starts on a dot still
  // reaches the scroll view.
  return (
    <View style={styles.fill}>
      <Animated.ScrollView
        ref={strip}
        tabIndex={0}
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.strip}
      >
        {pages.map((page, place) => (
          <Page key={page.title} page={page} place={place} offset={offset} />
        ))}
      </Animated.ScrollView>
      <View pointerEvents="none" style={styles.dots}>
        {pages.map(({ title, backgroundColor }) => (
          <View key={title} style={styles.cell}>
            <View style={[styles.dot, { backgroundColor }]} />
          </View>
        ))}
        <Animated.View
          style={[
            styles.ring,
            { transform: [{ translateX: Animated.multiply(offset, CELL / SCREEN_WIDTH) }] },
          ]}
        />
      </View>
      <Touchable
        label={index < pages.length - 1 ? 'Next' : 'Continue'}
        disabled={isBusy}
        state={{ busy: isBusy }}
        onPress={turn}
        style={[styles.skip, { bottom: bottom + SCREEN_HEIGHT * 0.05 }, isBusy && styles.busy]}
      >
        <Icon name="arrow-forward" color={palette.ink} />
      </Touchable>
    </View>
  );
}

interface PageProps {
  page: StoryPage;
  /**
   * Position in the story, counted from 0. The page fills the screen when `offset` is `place *
   * SCREEN_WIDTH`.
   */
  place: number;
  offset: Animated.Value;
}

function Page({ page: { title, subtitle, tags, backgroundColor, hero }, place, offset }: PageProps) {
  // Scroll positions at which the previous page, this page and the next page are at rest. For
  // place 1 and a width of 400, they are 0, 400 and 800.
  const around = [place - 1, place, place + 1].map((each) => each * SCREEN_WIDTH);
  // The three output values belong to the three positions in `around`. Clamping holds the outer
  // values for pages further away, so a scale of 0.5 can't shrink to 0 or below.
  const follow = (outputRange: number[]) =>
    offset.interpolate({ inputRange: around, outputRange, extrapolate: 'clamp' });
  /** Moves a text faster than its page during a swipe, for a parallax effect. A higher `part` makes the text faster. */
  const parallax = (part: number) => ({
    transform: [{ translateX: follow([part * SCREEN_WIDTH, 0, -part * SCREEN_WIDTH]) }],
  });
  // At rest, all shifts are 0 and the scale is 1. One page away, the picture has half its size and
  // sits 15% of the screen height lower. With a width of 400, the title is then shifted by a
  // further 120, the subtitle by 240 and the tags by 360.
  return (
    <LinearGradient colors={[THEME.bg_white, backgroundColor]} locations={[0.15, 1]} style={styles.page}>
      <View style={styles.texts}>
        <AnimatedVynText size="xxl" fontStyle="bold" accessibilityRole="header" style={parallax(0.3)}>
          {title}
        </AnimatedVynText>
        <AnimatedVynText size="m" fontStyle="semiBold" style={parallax(0.6)}>
          {subtitle}
        </AnimatedVynText>
        {tags && (
          <AnimatedVynText size="s" color={THEME.text_body_main} style={parallax(0.9)}>
            {tags}
          </AnimatedVynText>
        )}
      </View>
      <Animated.View
        style={{
          transform: [
            { translateY: follow([SCREEN_HEIGHT * 0.15, 0, SCREEN_HEIGHT * 0.15]) },
            { scale: follow([0.5, 1, 0.5]) },
          ],
        }}
      >
        <StoryHero hero={hero} />
      </Animated.View>
    </LinearGradient>
  );
}

/**
 * Width of one indicator cell. The ring moves by `CELL / SCREEN_WIDTH` of the scroll distance, so
 * one full page moves it by 24, exactly one dot.
 */
const CELL = 24;
const SKIP = 50;
/**
 * A page must be exactly `SCREEN_WIDTH` wide, because the paging, the index and the animations all
 * count in that unit.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  strip: { height: '100%' },
  page: {
    width: SCREEN_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: 60,
    paddingBottom: 100,
  },
  texts: { width: '80%', gap: DIMENSIONS.SPACING.r },
  dots: { position: 'absolute', top: SCREEN_HEIGHT * 0.02, left: '7.5%', flexDirection: 'row' },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center' },
  dot: { width: CELL * 0.6, height: CELL * 0.6, borderRadius: CELL },
  ring: {
    position: 'absolute',
    width: CELL,
    height: CELL,
    borderWidth: 1.2,
    borderColor: palette.ink,
    borderRadius: CELL / 2,
  },
  skip: {
    position: 'absolute',
    right: '7.5%',
    width: SKIP,
    height: SKIP,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: palette.white,
    borderRadius: SKIP / 2,
  },
  busy: { opacity: 0.5 },
});
