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
  /** Name of the button press in analytics. */
  action: string;
  isReady?: boolean;
  onPress: () => void;
}

interface BusySheetProps {
  pageName: string;
  /** Text that says when to try again. */
  line?: ReactNode;
  choice: Choice;
  /** Button to schedule the video call for later. Only visible if the bank offers appointments. */
  schedule: Choice;
  /** Cancel button, which also works while `choice` is disabled. Undefined if `choice` is the cancel button itself. */
  cancel?: Choice;
}

const stay = () => {};

/** Tells the applicant that no agent is free. The dialog only closes with one of its buttons. */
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
    <Drawer isVisible closeModal={stay} isSwipeable={false} label="Oops!">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="group" size={60} color={THEME.text_warn} backgroundColor={THEME.bg_yellow_info} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Oops!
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
