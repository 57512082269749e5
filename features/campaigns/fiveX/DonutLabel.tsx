/*
 * Renders a pill with an icon, a coin and a number of points, which slides to its place once after
 * mounting. An animated value runs from 1, a full screen width away, to 0, the resting place. The
 * type decides the side, the icon and its colour.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { PointsText } from '../../../shared/rewards/points/PointsText';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';

interface DonutLabelProps {
  points: number;
  type: 'pending' | 'credited';
}

/**
 * Shows a number of points. The label slides in from the left for pending points, and from the right for credited
 * points.
 */
export function DonutLabel({ points, type }: DonutLabelProps) {
  const isPending = type === 'pending';
  // With reduced motion the value starts at 0, so the animation below runs from 0 to 0 and the
  // pill doesn't move. The initializer function creates the value only on the first render.
  const [way] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 0 : 1));
  // `way` never changes, so new points update the number without repeating the slide.
  useEffect(() => {
    const sliding = Animated.timing(way, {
      toValue: 0,
      duration: 2000,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: displayInfo.nativeDriver,
    });
    sliding.start();
    return () => sliding.stop();
  }, [way]);
  // On a screen 400 wide, a pending pill starts at -400, is at -200 when `way` is 0.5, and ends at
  // 0. A credited pill mirrors this from +400.
  const translateX = way.interpolate({
    inputRange: [0, 1],
    outputRange: [0, isPending ? -SCREEN_WIDTH : SCREEN_WIDTH],
  });
  // The pill is read out as one element, such as "2616.00 points credited". Tests find the labels
  // by this exact text, including the two decimals.
  return (
    <Animated.View
      accessible
      accessibilityLabel={`${points.toFixed(2)} points ${type}`}
      style={[styles.pill, isPending ? styles.left : styles.right, { transform: [{ translateX }] }]}
    >
      <Icon
        name={isPending ? 'schedule' : 'check'}
        size={14}
        color={isPending ? THEME.state_pending : THEME.state_success}
      />
      <Coin size={14} />
      <PointsText
        points={points}
        size="xs"
        fontStyle="bold"
        color={THEME.tabs_top_primary}
        numberOfLines={1}
        adjustsFontSizeToFit
      />
    </Animated.View>
  );
}

/**
 * A radius of half the height gives round ends. Long numbers shrink to fit within `maxWidth`.
 */
const styles = StyleSheet.create({
  pill: {
    height: 30,
    maxWidth: 170,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 15,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
});
