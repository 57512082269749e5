import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { DIMENSIONS } from '../theme/THEME';

/** Shows a button at the bottom of a result page. The button rotates into view when it mounts. */
export function MultiButtonItem({ children }: { children: ReactNode }) {
  const [flip] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? 1 : 0));
  useEffect(() => {
    const flipping = Animated.timing(flip, {
      toValue: 1,
      duration: 600,
      useNativeDriver: displayInfo.nativeDriver,
    });
    flipping.start();
    return () => flipping.stop();
  }, [flip]);
  const rotateX = flip.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '0deg'] });
  return (
    // Without this view, iPhones would hide a part of the button behind the page's background while the button rotates.
    <View collapsable={false} style={styles.item}>
      <Animated.View style={{ opacity: flip, transform: [{ perspective: 400 }, { rotateX }] }}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    marginHorizontal: DIMENSIONS.SPACING.s,
  },
});
