import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { isSwitchedOn } from '../isSwitchedOn';

interface CallButtonsProps {
  onStart: () => void;
  onSchedule?: () => void;
}

/** The call, now or, where the bank allows it, later. */
export function CallButtons({ onStart, onSchedule }: CallButtonsProps) {
  const navigation = useNavigation();
  return (
    <View style={styles.buttons}>
      <VynButton
        text="Start Video Call"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={onStart}
      />
      {isSwitchedOn('isRescheduleAvilable') && (
        <VynButton
          text="Schedule for later"
          {...tinted}
          width={VynButtonWidthSize.LARGE}
          onPress={onSchedule ?? (() => navigation.navigate('CallSchedule'))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: DIMENSIONS.SPACING.sm } });
