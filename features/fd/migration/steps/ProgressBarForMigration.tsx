/*
 * Shows a countdown as a sentence and a thin bar, and reports its end through `onTimeEnd`. The
 * countdown starts with the component, so a parent restarts it by mounting the component anew.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../../../../ui/AnnouncedText';
import { TimedProgressBar } from '../../../../ui/TimedProgressBar';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { useCountdown } from '../../../../ui/useCountdown';
import { VynText } from '../../../../ui/VynText';

interface ProgressBarForMigrationProps {
  /** Duration of the countdown, in seconds. */
  totalDuration?: number;
  barColor?: string;
  width?: number;
  /** Called when the countdown has ended. Not called if the component has unmounted before. */
  onTimeEnd?: () => void;
}

const textFor = (seconds: number) => `Proceeding to the next step in ${seconds} seconds`;

export function ProgressBarForMigration({
  totalDuration = 5,
  barColor = '#0093FF',
  width = DIMENSIONS.CONTAINER_WIDTH,
  onTimeEnd,
}: ProgressBarForMigrationProps) {
  const { left } = useCountdown(totalDuration, { onEnd: onTimeEnd });
  // Announces the full duration and not `left`, so the announced text stays the same while the
  // visible sentence counts down.
  useAnnouncement(textFor(totalDuration));
  // The bar receives the time that has passed: with a total of 5 and 3 seconds left, it gets 2.
  return (
    <View style={styles.column}>
      <VynText size="xs">{textFor(left)}</VynText>
      <TimedProgressBar
        totalDuration={totalDuration}
        remainingDuration={totalDuration - left}
        barColor={barColor}
        width={width}
        height={3}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.r },
});
