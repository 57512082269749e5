/*
 * Shows the chosen day and time in a drawer, with buttons to change or confirm them. It keeps no
 * state: the parent passes the choice, the visibility and the progress of the request, and gets
 * the presses back through `handlers`. While `isConfirmLoading` is true, `edit` does nothing and
 * the confirm button shows that it is loading.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Slot } from './formatTimeList';

interface AppointmentConfirmedProps {
  isVisible: boolean;
  /**
   * `selectedSlot` can be missing, because the parent renders this component even while the drawer
   * is hidden and no time has been chosen.
   */
  data: { selectedSlot?: Slot; selectedDate: string; isConfirmLoading: boolean };
  /**
   * `edit` also serves as the drawer's close action, so it has to hide the drawer. `confirm`
   * starts the booking; hiding the drawer afterwards is up to the parent too.
   */
  handlers: { edit: () => void; confirm: () => void };
}

/** Asks the applicant to confirm the day and time of the video call. During the request, the dialog can't be closed. */
export function AppointmentConfirmed({ isVisible, data, handlers }: AppointmentConfirmedProps) {
  const { selectedSlot, selectedDate, isConfirmLoading } = data;
  // Both the Edit button and the drawer's own closing go through here, so one check blocks the two
  // ways out while the request runs.
  const edit = () => {
    if (!isConfirmLoading) handlers.edit();
  };
  // Pairs of name and value, drawn side by side in this order. A slot with the time '10:30' and
  // the period 'AM' reads '10:30 AM'; without a slot the value stays empty instead of showing
  // 'undefined'.
  const facts = [
    ['Date:', getFormattedDate({ date: selectedDate, format: 'DD MMM YY' })],
    ['Time:', selectedSlot ? `${selectedSlot.time} ${selectedSlot.period}` : ''],
  ];
  return (
    <Drawer isVisible={isVisible} closeModal={edit} label="Confirm your appointment">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="calendar-today" size={60} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Confirm your appointment
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main}>
          Please come back on the App at the scheduled time to complete your Video KYC.
        </VynText>
        <View style={styles.box}>
          {facts.map(([name, value], index) => (
            <View key={name} style={[styles.fact, index > 0 && styles.second]}>
              <VynText fontStyle="bold">{name}</VynText>
              <VynText fontStyle="bold">{value}</VynText>
            </View>
          ))}
        </View>
        <View style={styles.buttons}>
          <VynButton text="Edit" {...tinted} width={VynButtonWidthSize.SMALL} onPress={edit} />
          <VynButton
            text="Confirm"
            type={isConfirmLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.SMALL}
            onPress={handlers.confirm}
          />
        </View>
      </View>
    </Drawer>
  );
}

/**
 * Both facts have `flex: 1` and so share the box equally. `second` adds a left border, which the
 * index check leaves off the first fact, so the line appears only between them.
 */
const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  box: {
    width: '100%',
    flexDirection: 'row',
    paddingVertical: DIMENSIONS.SPACING.r,
    borderRadius: 10,
    backgroundColor: THEME.bg_update,
  },
  fact: { flex: 1, gap: DIMENSIONS.SPACING.xs, paddingHorizontal: DIMENSIONS.SPACING.xs },
  second: { borderLeftWidth: 1, borderColor: THEME.bg_grey },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
