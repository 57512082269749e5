import { StyleSheet, View } from 'react-native';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface RescheduleAttemptDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  rescheduleCount: number | null;
  onConfirmPres: () => void;
}

const movedBefore = (count: number) =>
  count === 1 ? 'You have moved this visit once before.' : `You have moved this visit ${count} times before.`;

/** The agent comes at another time or place; the bank allows that only so often. */
export const RescheduleAttemptDrawer = (props: RescheduleAttemptDrawerProps) => (
  <Drawer isVisible={props.isVisible} closeModal={props.closeModal} label="Reschedule the visit?">
    <DrawerMarker />
    <View style={styles.content}>
      <RoundIcon name="schedule" size={56} />
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Reschedule the visit?
      </VynText>
      <VynText color={THEME.text_body_main}>You choose the place and the time anew.</VynText>
      {props.rescheduleCount ? (
        <VynText fontStyle="semiBold">
          {movedBefore(props.rescheduleCount)} The bank allows only a few changes.
        </VynText>
      ) : null}
      <View style={styles.buttons}>
        <VynButton text="Keep it" {...tinted} width={VynButtonWidthSize.SMALL} onPress={props.closeModal} />
        <VynButton
          text="Reschedule"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.SMALL}
          onPress={props.onConfirmPres}
        />
      </View>
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
