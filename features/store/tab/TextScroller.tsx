import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { VynText } from '../../../ui/VynText';
import { brands } from './brands';

const LINE = 22;
const PERIOD = 2000;

/** The first brand is repeated at the end, so that the animation can restart without a visible jump. */
const strip = [...brands, brands[0]];

/** Shows the names of popular brands one after the other, in a vertical animation. */
export function TextScroller() {
  const isFocused = useIsFocused();
  const offset = useRef(new Animated.Value(0)).current;
  const [isStill] = useState(displayInfo.reducesMotion);

  useEffect(() => {
    if (!isFocused || isStill) return;
    let index = 0;
    offset.setValue(0);
    const timer = setInterval(() => {
      index = (index + 1) % strip.length;
      if (index === 0) return offset.setValue(0);
      Animated.timing(offset, {
        toValue: -index * LINE,
        duration: 300,
        useNativeDriver: displayInfo.nativeDriver,
      }).start();
    }, PERIOD);
    return () => clearInterval(timer);
  }, [isFocused, isStill, offset]);

  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {strip.map((brand, index) => (
          <VynText
            // The last entry repeats the first brand, so it needs a different key.
            key={index === brands.length ? 'again' : brand}
            fontStyle="semiBold"
            textAlign="left"
            style={styles.line}
          >
            {brand}
          </VynText>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: LINE, overflow: 'hidden' },
  line: { height: LINE, lineHeight: LINE },
});
