import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/helpers/dates';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useCountdown } from '../../../ui/useCountdown';
import { type FontSize, VynText } from '../../../ui/VynText';
import { secondsToHms } from './dealTimes';

export interface DealCapsuleTimerProps {
  totalTimeInSeconds?: number;
  /**
   * Format of the remaining time: "HMS" shows "01h 04m 05s", "MS" shows "04m05s". If undefined, the countdown runs
   * without showing a time.
   */
  format?: 'HMS' | 'MS';
  size?: 's';
  onTimerEnd?: () => void;
  /**
   * True to show whole days, such as "2 days", instead of a countdown. The countdown still appears if less than one day
   * is left.
   */
  showDays?: boolean;
  /**
   * True: shows "Limited Period" instead of the time. False: hides the timer if no time is left. Undefined: always
   * shows the remaining time.
   */
  showOnlyText?: boolean;
}

const DAY = 86_400;

const texts = {
  HMS: secondsToHms,
  MS: (seconds: number) => `${twoDigits(Math.floor(seconds / 60))}m${twoDigits(seconds % 60)}s`,
};

export function DealCapsuleTimer(props: DealCapsuleTimerProps) {
  const { totalTimeInSeconds = 0, size, showDays = false, showOnlyText } = props;
  const isSmall = size === 's';
  if (showOnlyText) return <Capsule text="Limited Period" size={isSmall ? 'xxxs' : undefined} />;
  if (showOnlyText === false && totalTimeInSeconds === 0) return null;
  if (showDays && totalTimeInSeconds >= DAY)
    return <Capsule text={secondsToHms(totalTimeInSeconds, true)} size={isSmall ? 'xxs' : undefined} />;
  return <CountingCapsule {...props} totalTimeInSeconds={totalTimeInSeconds} />;
}

function CountingCapsule({
  totalTimeInSeconds,
  format,
  size,
  onTimerEnd,
  showDays,
}: DealCapsuleTimerProps & { totalTimeInSeconds: number }) {
  const [total] = useState(totalTimeInSeconds);
  const { left } = useCountdown(total, { onEnd: onTimerEnd });
  const share = total > 0 ? left / total : 0;
  return (
    <LinearGradient
      colors={['#000', THEME.around_you_green_border]}
      start={{ x: 1 - share, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.ring}
    >
      <Capsule text={format ? texts[format](left, showDays) : ''} size={size === 's' ? 'xxxs' : undefined} />
    </LinearGradient>
  );
}

interface CapsuleProps {
  text: string;
  size?: FontSize;
}

const Capsule = ({ text, size }: CapsuleProps) => (
  <View style={[styles.capsule, size && styles.small]}>
    <VynText size={size} fontStyle="semiBold" color={THEME.text_white}>
      {text.trim()}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  ring: { padding: 1.5, borderRadius: 25 },
  capsule: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 25,
    backgroundColor: THEME.tabs_top_primary,
  },
  small: { paddingHorizontal: DIMENSIONS.SPACING.s, paddingVertical: DIMENSIONS.SPACING.xxs },
});
