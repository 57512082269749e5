/*
 * Draws a row with a caption and a strip of brands that moves left without a visible seam. The
 * strip contains the same list twice. The layout of the first copy sets `totalWidth`, which starts
 * the animation, and the animation moves the strip by exactly that width before it repeats.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * `name` is also the React key, so it has to be unique.
 */
const brands: readonly { icon: IconName; name: string; color: string }[] = [
  { icon: 'store', name: 'Sahyadri', color: palette.blue },
  { icon: 'flash-on', name: 'Kaveri', color: palette.green },
  { icon: 'location-on', name: 'Konkan', color: palette.red },
  { icon: 'redeem', name: 'Nilgiri', color: palette.amber },
];

/** Shows brand logos that scroll in an endless loop. */
export function BrandOffers() {
  // Stays 0 until the first copy has been laid out.
  const [totalWidth, setTotalWidth] = useState(0);
  const [passing] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without a measured width there is no distance to move. If the device asks for reduced
    // motion, the strip stays still.
    if (totalWidth === 0 || displayInfo.reducesMotion()) return;
    passing.setValue(0);
    // If one copy is 400 wide, the strip moves from 0 to -400. The second copy is then where the
    // first one began, so the jump back to 0 can't be seen. Linear easing keeps the speed equal
    // across the seam.
    const moving = Animated.loop(
      Animated.timing(passing, {
        toValue: -totalWidth,
        duration: 5000,
        easing: Easing.linear,
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    moving.start();
    // Stops the old loop when the width changes or the component unmounts.
    return () => moving.stop();
  }, [passing, totalWidth]);

  // Only the first copy is measured; measuring both would double the distance. `aria-hidden` keeps
  // screen readers from reading the repeated names.
  return (
    <View style={styles.row}>
      <VynText size="xs" fontStyle="semiBold" textAlign="left">
        {'Offers on your\nFavourite Brands'}
      </VynText>
      <View style={styles.window} aria-hidden>
        <Animated.View style={[styles.strip, { transform: [{ translateX: passing }] }]}>
          <View onLayout={({ nativeEvent }) => setTotalWidth(nativeEvent.layout.width)}>
            <Brands />
          </View>
          <Brands />
        </Animated.View>
        <LinearGradient
          colors={[THEME.bg_white, `${THEME.bg_white}00`]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
      </View>
    </View>
  );
}

const Brands = () => (
  <View style={styles.brands}>
    {brands.map(({ icon, name, color }) => (
      <View key={name} style={styles.brand}>
        <Icon name={icon} size={20} color={color} />
        <VynText size="xs" fontStyle="bold" color={color}>
          {name}
        </VynText>
      </View>
    ))}
  </View>
);

/**
 * `window` clips the strip, which is positioned absolutely and can be wider. `fade` covers the
 * left edge, where brands leave.
 */
const styles = StyleSheet.create({
  row: {
    width: SCREEN_WIDTH,
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingLeft: SCREEN_WIDTH * 0.075,
  },
  window: { flex: 1, height: '70%', overflow: 'hidden' },
  strip: { position: 'absolute', left: 0, height: '100%', flexDirection: 'row', alignItems: 'center' },
  brands: { flexDirection: 'row' },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
  },
  fade: { position: 'absolute', left: 0, width: 32, height: '100%' },
});
