import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { isSwitchedOn } from '../isSwitchedOn';

interface CallButtonsProps {
  onStart: () => void;
  onSchedule?: () => void;
}

/** Shows a button to start the video call now. If the bank has appointments, a second button schedules the call. */
export function CallButtons({ onStart, onSchedule }: CallButtonsProps) {
  const navigation = useNavigation();
  return (
    <>
      <VynButton text="Start Video Call" onPress={onStart} />
      {isSwitchedOn('isRescheduleAvilable') && (
        <VynButton
          text="Schedule for later"
          {...tinted}
          onPress={onSchedule ?? (() => navigation.navigate('CallSchedule'))}
        />
      )}
    </>
  );
}
