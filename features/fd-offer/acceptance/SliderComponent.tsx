/*
 * Builds a horizontal welcome pager with three slides, or two when `migration` is set. `slidesFor`
 * decides the texts and content, and `SliderComponent` lays them out one screen width apart. A
 * single animated value, `scrollX`, receives the scroll offset in pixels. Divided by the screen
 * width it becomes a page position, which drives both the scale of each slide and the marker that
 * moves over the page dots. Scrolling sets no React state, so it causes no new render here.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Floating } from '../../../shared/decision/Floating';
import { AnimatingQuorvel } from '../../../shared/decision/offer/AnimatingQuorvel';
import { RewardsScene } from '../../../shared/launch/welcome/RewardsScene';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ControlsComp } from './ControlsComp';

interface SliderComponentProps {
  /** "plastic" shows the plastic card. Any other value shows the metal card. */
  variant?: string;
  /** True for customers who move to this card from an older card. */
  migration?: boolean;
}

interface Slide {
  key: string;
  title: string;
  subtitle: string;
  content: ReactNode;
}

/**
 * Any `variant` other than "plastic", including undefined, gives the metal texts. For `migration`,
 * the first subtitle names neither kind of card.
 */
function slidesFor({ variant, migration }: SliderComponentProps): Slide[] {
  const isPlastic = variant === 'plastic';
  const slides = [
    {
      key: 'card',
      title: 'Congratulations!',
      subtitle: migration
        ? 'You have unlocked a feature packed Quorvel'
        : `You have unlocked a ${isPlastic ? '' : 'Metal '}Quorvel`,
      content: <AnimatingQuorvel />,
    },
    {
      key: 'controls',
      title: 'Activate in 3 minutes!',
      subtitle: `India’s best ${isPlastic ? 'Digital' : 'Metal'} Credit Card`,
      content: <ControlsComp />,
    },
    {
      key: 'rewards',
      title: '5X rewards!',
      subtitle: 'Enjoy top offers from various brands',
      content: (
        <View style={styles.scene}>
          <Floating>
            <View style={styles.rewards}>
              <RewardsScene isPlaying />
            </View>
          </Floating>
        </View>
      ),
    },
  ];
  // Removes the "controls" slide for `migration`. The slides after it move up, so "rewards" gets
  // index 1 instead of 2, and the dots follow because they are built from the same filtered list.
  return slides.filter(({ key }) => !migration || key !== 'controls');
}

/** Slider that welcomes the customer. Each slide grows while it scrolls into view. */
export function SliderComponent(props: SliderComponentProps) {
  // Created in a state initializer so that the same value lasts for the life of the component. A
  // new value on each render would put the animation back to page 0.
  const [scrollX] = useState(() => new Animated.Value(0));
  // Also created once, so the scroll view keeps one handler that stays bound to this `scrollX`.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: displayInfo.nativeDriver,
    }),
  );
  const slides = slidesFor(props);
  // Position in pages rather than pixels. On a screen 400 wide, an offset of 600 gives 1.5, which
  // is halfway between the second and third slides.
  const pages = Animated.divide(scrollX, SCREEN_WIDTH);

  return (
    <View style={styles.slider}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {slides.map(({ key, title, subtitle, content }, index) => {
          // Full size when the slide is centered, 0.6 when it is one page away. For index 1, page
          // 0.5 gives 0.8. Without the clamp, the size would keep shrinking further out: the slide
          // with index 2 would be at 0.2 on page 0.
          const scale = pages.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [0.6, 1, 0.6],
            extrapolate: 'clamp',
          });
          return (
            <View key={key} style={styles.slide}>
              <VynText size="xxl" fontStyle="bold" color="white" accessibilityRole="header">
                {title}
              </VynText>
              <VynText size="s" color="white">
                {subtitle}
              </VynText>
              <Animated.View style={[styles.content, { transform: [{ scale }] }]}>{content}</Animated.View>
            </View>
          );
        })}
      </Animated.ScrollView>
      <View style={styles.dots} aria-hidden>
        {slides.map(({ key }) => (
          <View key={key} style={styles.place}>
            <View style={styles.dot} />
          </View>
        ))}
        <Animated.View
          style={[
            styles.place,
            styles.marker,
            { transform: [{ translateX: Animated.multiply(pages, STEP) }] },
          ]}
        >
          <View style={[styles.dot, styles.current]} />
        </Animated.View>
      </View>
    </View>
  );
}

/** Distance between the centers of two page dots. */
const STEP = 16;
/**
 * Diameter of a normal dot. The current one is twice as wide, 12, and still fits into a place of
 * 16.
 */
const DOT = 6;
/**
 * Side of the square rewards scene, limited by the tighter screen dimension. On a 400 by 700
 * screen, the width allows 320 and the height 280, so the side is 280.
 */
const SCENE = Math.min(SCREEN_WIDTH * 0.8, SCREEN_HEIGHT * 0.4);
const styles = StyleSheet.create({
  slider: { height: SCREEN_HEIGHT * 0.675, paddingTop: DIMENSIONS.SPACING.xl },
  // `flexGrow` is only needed in browsers, which render each slide in a separate box. The slide then fills this box.
  slide: { flexGrow: 1, width: SCREEN_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  content: { flex: 1, alignSelf: 'stretch', marginVertical: DIMENSIONS.SPACING.r },
  scene: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rewards: { width: SCENE, height: SCENE },
  dots: { flexDirection: 'row', alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.s },
  place: { width: STEP, height: STEP, alignItems: 'center', justifyContent: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: palette.muted },
  marker: { position: 'absolute', top: DIMENSIONS.SPACING.s, left: 0 },
  current: { width: DOT * 2, height: DOT * 2, borderRadius: DOT, backgroundColor: palette.blue },
});
