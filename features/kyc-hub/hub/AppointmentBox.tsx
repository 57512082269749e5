import { StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { CountDown } from '../../../shared/kyc-hub/CountDown';
import type { BookedCall } from '../../../shared/kyc-hub/KycData';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AppointmentBoxProps {
  appointment: BookedCall;
  /** Called when the booked video call starts, or may have started while the app was in the background. */
  onDue: () => void;
}

/** Shows the time of the booked video call, a countdown and a button for a reminder. */
export function AppointmentBox({ appointment, onDue }: AppointmentBoxProps) {
  const { status, text, timerObj } = appointment;
  const isAhead = status === 'before';
  // Calls `onDue` when the applicant returns to the app, because the video call may have started meanwhile. A visible
  // countdown calls `onDue` itself.
  useOnForeground(() => {
    if (isAhead && !timerObj.showTimer) onDue();
  });
  return (
    <View style={styles.box}>
      <VynText size="xxs" color={THEME.text_gray} style={styles.label}>
        {status === 'after' ? 'Booked time' : 'Your video call'}
      </VynText>
      <VynText size="xs" fontStyle="semiBold">
        {text?.replace(' on ', '\non ')}
      </VynText>
      {isAhead && timerObj.showTimer && (
        <CountDown key={timerObj.diff} seconds={timerObj.diff} onEnd={onDue} />
      )}
      {isAhead && (
        <View style={styles.actions}>
          <UnderlineButton text="Add to calendar" onPress={kyc.createCalenderEvent} />
          <UnderlineButton text="Notify me" onPress={kyc.triggerLocalNotification} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingTop: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  label: {
    position: 'absolute',
    top: -9,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.bg_white,
  },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: DIMENSIONS.SPACING.l,
    rowGap: DIMENSIONS.SPACING.r,
  },
});
