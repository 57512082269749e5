import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../../../../ui/AnnouncedText';
import { TimedProgressBar } from '../../../../ui/TimedProgressBar';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { useCountdownTimer } from '../../../../ui/useCountdownTimer';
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
  const { time } = useCountdownTimer(totalDuration, onTimeEnd);
  useAnnouncement(textFor(totalDuration));
  return (
    <View style={styles.column}>
      <VynText size="xs">{textFor(time)}</VynText>
      <TimedProgressBar
        totalDuration={totalDuration}
        remainingDuration={totalDuration - time}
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
