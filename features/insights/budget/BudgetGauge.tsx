import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';
import { palette } from '../../../ui/theme/palette';
import { THEME } from '../../../ui/theme/THEME';

/**
 * Water level in the gauge, in percent of its height: `above80` if more than 80% of the budget is spent, `above100` if
 * more than 100% is spent. Both are below 100, so that the gauge never looks completely full.
 */
interface GaugeSteps {
  above80: number;
  above100: number;
}

const heightFor = (percent: number, { above80, above100 }: GaugeSteps): number => {
  if (percent > 100) return above100;
  return percent > 80 ? above80 : Math.max(percent, 0);
};

/** Colours for the spent part of a budget, on dark and on light backgrounds. */
const useColours = {
  dark: { fine: '#18aa1b', high: '#f08f64', over: '#f06464' },
  light: { fine: palette.green, high: palette.amber, over: palette.red },
};

/**
 * Returns the colour for the spent percentage of a budget: green up to 80%, orange above 80%, red above 100%. If the
 * budget is spent exactly (100%), the colour is green again.
 */
export function budgetUseColour(percent: number, ground: keyof typeof useColours): string {
  const { fine, high, over } = useColours[ground];
  if (percent > 100) return over;
  return percent > 80 && percent < 100 ? high : fine;
}

interface BudgetGaugeProps {
  percent: number;
  steps: GaugeSteps;
  width: number;
  height: number;
}

const WAVE = 6;

/**
 * Shows how much of a budget is spent, as water that rises in a column. Screen readers skip the gauge, because the
 * numbers beside the gauge contain the same information.
 */
export function BudgetGauge({ percent, steps, width, height }: BudgetGaugeProps) {
  const filled = (height * heightFor(percent, steps)) / 100;
  const offset = useLoop(-width);
  return (
    <View style={[styles.column, { width, height }]}>
      {filled > 0 && (
        <>
          <Animated.View style={[styles.wave, { bottom: filled - 1, transform: [{ translateX: offset }] }]}>
            <Svg width={width * 2} height={WAVE} viewBox="0 0 40 6" preserveAspectRatio="none">
              <Path d="M0 3Q5 0 10 3T20 3T30 3T40 3V6H0Z" fill={THEME.bg_blue_fd} />
            </Svg>
          </Animated.View>
          <View style={[styles.water, { height: filled }]} />
        </>
      )}
    </View>
  );
}

/** Animates a value from 0 to `to` in an endless loop. */
function useLoop(to: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const loop = Animated.loop(
      Animated.timing(value, {
        toValue: to,
        duration: 2000,
        easing: (time) => time,
        useNativeDriver: displayInfo.nativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [value, to]);
  return value;
}

const styles = StyleSheet.create({
  column: { overflow: 'hidden', borderRadius: 6, backgroundColor: '#e6f5ff' },
  wave: { position: 'absolute', left: 0 },
  water: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: THEME.bg_blue_fd },
});
