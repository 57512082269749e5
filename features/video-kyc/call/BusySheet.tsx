import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { isSwitchedOn } from '../isSwitchedOn';

interface Choice {
  text: string;
  /** For the analytics. */
  action: string;
  isReady?: boolean;
  onPress: () => void;
}

interface BusySheetProps {
  pageName: string;
  /** When to try again. */
  line?: ReactNode;
  choice: Choice;
  /** Stands there where the bank takes bookings. */
  schedule: Choice;
  /** For applicants who don't wait until the first choice is ready. */
  cancel?: Choice;
}

const stay = () => {};

/** No agent is free. Only its buttons lead on. */
export function BusySheet({ pageName, line, choice, schedule, cancel }: BusySheetProps) {
  const canSchedule = isSwitchedOn('isRescheduleAvilable');
  const button = ({ text, action, isReady = true, onPress }: Choice, isLoud: boolean) => (
    <VynButton
      text={text}
      {...(isReady ? (isLoud ? { type: VynButtonTypes.ACTIVE } : tinted) : { type: VynButtonTypes.INACTIVE })}
      width="100%"
      onPress={() => {
        EventLogger.actionEvent({ action, pageName });
        onPress();
      }}
    />
  );
  return (
    <Drawer isVisible closeModal={stay} isSwipeable={false} label="Ooops!">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="group" size={60} color={THEME.text_warn} backgroundColor={THEME.bg_yellow_info} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Ooops!
        </VynText>
        <VynText>It seems all our agents are currently busy.</VynText>
        {line}
        {button(choice, !canSchedule)}
        {canSchedule && button(schedule, true)}
        {cancel && button(cancel, false)}
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
