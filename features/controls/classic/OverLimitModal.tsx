/*
 * Asks the customer to confirm switching overlimit spends on or off. The sheet holds no state: the
 * caller decides when it is visible and which setting is asked for, and gets the answer through
 * one of two callbacks. Confirming passes on the setting asked for, and closing the sheet reports
 * the opposite one, which is still in force.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OverLimitModalProps {
  showOverLimitModal: boolean;
  /** Called when the sheet closes without a change. `value` is the current setting. */
  hideOLModal: (controlName: 'allowOverLimit', value: boolean) => void;
  /** Setting that the customer is asked to confirm: true to allow purchases slightly above the credit limit. */
  allowOverLimit: boolean;
  updateOverLimitControl: (allowOverLimit: boolean) => void;
}

/**
 * The empty note makes the sheet leave out that line of text altogether.
 */
const turningOn = {
  title: 'Reactivate overlimit spends',
  text: 'Activating this will allow us to approve purchases when you spend a little over your available limit',
  note: '',
  button: 'Activate',
};
const turningOff = {
  title: 'Are you sure you want to deactivate overlimit spends?',
  text: 'We will decline purchases when you spend a little over your available limit',
  note: 'This is temporary. You can activate this later',
  button: 'Deactivate',
};

export function OverLimitModal({
  showOverLimitModal,
  hideOLModal,
  allowOverLimit,
  updateOverLimitControl,
}: OverLimitModalProps) {
  // The prop is the wanted setting and not the current one. With false, the sheet asks about
  // deactivating, its button passes false, and closing it passes true.
  const { title, text, note, button } = allowOverLimit ? turningOn : turningOff;
  return (
    <Drawer
      isVisible={showOverLimitModal}
      closeModal={() => hideOLModal('allowOverLimit', !allowOverLimit)}
      label={title}
    >
      <View style={styles.content}>
        <DrawerMarker />
        <VynText size="r" fontStyle="bold">
          {title}
        </VynText>
        <VynText color={THEME.text_body_main}>{text}</VynText>
        {note !== '' && (
          <VynText size="xxs" color={THEME.text_gray}>
            {note}
          </VynText>
        )}
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text={button}
          width={VynButtonWidthSize.LARGE}
          onPress={() => updateOverLimitControl(allowOverLimit)}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: { gap: DIMENSIONS.SPACING.r, paddingHorizontal: DIMENSIONS.SPACING.l },
});
