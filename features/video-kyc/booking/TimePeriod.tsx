import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Slot } from './formatTimeList';

const periods = ['AM', 'PM'] as const;

/**
 * Shows "AM" and "PM" beside the wheel picker. The column moves up or down, so that the period of the chosen time is in
 * the middle.
 */
export function TimePeriod({ period, height }: { period: Slot['period']; height: number }) {
  const to = ((period === 'AM' ? 1 : -1) * height) / 4;
  const [place] = useState(() => new Animated.Value(to));
  useEffect(() => {
    const move = Animated.timing(place, {
      toValue: to,
      duration: 500,
      useNativeDriver: displayInfo.nativeDriver,
    });
    move.start();
    return () => move.stop();
  }, [place, to]);
  return (
    // "AM" and "PM" are hidden from screen readers, because the label of each time contains them.
    <Animated.View aria-hidden style={[styles.column, { transform: [{ translateY: place }] }]}>
      {periods.map((each) => (
        <VynText
          key={each}
          fontStyle="semiBold"
          color={each === period ? THEME.waitlist_blue : THEME.text_gray}
          style={{ lineHeight: height / 2 }}
        >
          {each}
        </VynText>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
