import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { os } from '../../../platform/os';
import { addCallToCalendar, remindOfCall } from '../../../shared/kyc-hub/bookedCall';
import { CountDown } from '../../../shared/kyc-hub/CountDown';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import type { BookedCall } from '../../../shared/kyc-hub/KycData';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Reminder for the booked video call: a calendar event on Android, a notification on iOS. */
const handlerData = {
  android: { text: 'Add to calendar', action: addCallToCalendar },
  ios: { text: 'Notify me', action: remindOfCall },
};

interface TimerComponentProps {
  call: BookedCall;
  onTimerEnds: () => void;
}

/**
 * Shows a button to set a reminder for the video call. During the last minutes before the call, shows a countdown
 * instead, and then a button to start the call.
 */
export function TimerComponent({ call, onTimerEnds }: TimerComponentProps) {
  const navigation = useNavigation();
  const { status, timerObj } = call;
  if (status === 'between')
    return (
      <VynButton
        text="Start Video Call"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => navigation.navigate('StatusScreen')}
      />
    );
  if (timerObj.showTimer)
    return (
      <View style={styles.timer}>
        <VynText>Time remaining for your appointment</VynText>
        <CountDown key={timerObj.diff} seconds={timerObj.diff} onEnd={onTimerEnds} />
      </View>
    );
  const { text, action } = handlerData[os.name];
  const remind = () =>
    action(call, 'AppointmentBooked').catch((error) => consumeKycError({ error, showMessage: true }));
  return <UnderlineButton text={text} onPress={remind} />;
}

const styles = StyleSheet.create({ timer: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs } });
