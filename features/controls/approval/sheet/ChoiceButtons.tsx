/*
 * Lays out the two answers to an approval step side by side and passes each tap straight to the
 * caller's callback.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../../ui/theme/THEME';

interface ChoiceButtonsProps {
  /**
   * The button's visible text, which may change between renders: `Activation` passes "Check again"
   * while the control is locked by the parent.
   */
  confirm: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Shows the confirm button and a "Cancel" button, which cancels the purchase. */
export function ChoiceButtons({ confirm, onConfirm, onCancel }: ChoiceButtonsProps) {
  return (
    <View style={styles.row}>
      <VynButton
        text="Cancel"
        type={VynButtonTypes.SECONDARY_ACTIVE}
        width={VynButtonWidthSize.SMALL}
        onPress={onCancel}
      />
      <VynButton
        text={confirm}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.SMALL}
        onPress={onConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
