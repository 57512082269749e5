/*
 * Draws a ring and a text that both follow one number, the seconds left from `useCountdown`. The
 * share of time left sets the dash offset of the green circle, which lies on a pale circle of the
 * same radius.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { twoDigits } from '../../core/helpers/dates';
import { palette } from '../../ui/theme/palette';
import { useCountdown } from '../../ui/useCountdown';
import { VynText } from '../../ui/VynText';
import { secondsToHms } from '../rewards/deals/dealTimes';

interface ClockTimerProps {
  /** Duration of the countdown, in seconds. */
  totalTime: number;
  /** Format of the remaining time: "MS" for "04 m:05 s", "HMS" for "01h 04m 05s". */
  format?: 'MS' | 'HMS';
  onTimerEnd?: () => void;
}

const GREEN = '#65c466';
const RADIUS = 100;
/**
 * Circumference of the ring in viewBox units, about 628. As the dash length, it makes one dash
 * cover the whole circle, so an offset can hide any part of it.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** Shows a countdown inside a ring that gets shorter. The countdown continues while the app is in the background. */
export function ClockTimer({ totalTime, format = 'MS', onTimerEnd }: ClockTimerProps) {
  // Keeps the duration of the first render. A later change of `totalTime` has no effect unless the
  // component is mounted anew.
  const [total] = useState(totalTime);
  const { left } = useCountdown(total, { onEnd: onTimerEnd });
  // A duration of 0 would give 0 / 0, which is NaN, so the ring is empty instead. With 30 of 120
  // seconds left, the share is 0.25 and the offset about 471, which leaves a quarter of the ring
  // visible.
  const share = total > 0 ? left / total : 0;
  return (
    <View style={styles.clock} accessibilityRole="timer">
      <Svg width={200} height={200} viewBox="0 0 260 260" fill="none">
        <Path d="M118 4H142V18H118ZM206 40L220 54" stroke={GREEN} strokeWidth={10} strokeLinecap="round" />
        <Circle cx={130} cy={138} r={112} fill={palette.white} stroke={GREEN} />
        <Circle cx={130} cy={138} r={RADIUS} stroke={palette.greenTint} strokeWidth={10} />
        <Circle
          cx={130}
          cy={138}
          r={RADIUS}
          stroke={GREEN}
          strokeWidth={10}
          strokeLinecap="round"
          strokeDasharray={LENGTH}
          strokeDashoffset={LENGTH * (1 - share)}
          transform="rotate(-90 130 138)"
        />
      </Svg>
      <View style={styles.middle}>
        <VynText size={format === 'MS' ? 'r' : 'xs'} fontStyle="bold" style={styles.time}>
          {format === 'MS'
            ? `${twoDigits(Math.floor(left / 60))} m:${twoDigits(left % 60)} s`
            : secondsToHms(left).trim()}
        </VynText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { width: 200, height: 200, alignSelf: 'center' },
  middle: { ...StyleSheet.absoluteFill, top: 12, alignItems: 'center', justifyContent: 'center' },
  time: { fontVariant: ['tabular-nums'] },
});
