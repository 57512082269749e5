/*
 * Shows a drawer with a title, a rupee field, optional messages and a save button. Typed text goes
 * out through `changeAmount` and comes back as `modalAmount`, so the caller owns the amount.
 * `error`, `canRetry` and `isLoading` together decide how the field and the button look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { RupeeField } from './RupeeField';

interface AmountSheetProps {
  isModalVisible?: boolean;
  closeModal?: () => void;
  modalHeader?: string;
  /** As it is typed; nothing is shown for 0. */
  modalAmount?: string | number;
  /** A small note under the field. */
  modalSubHeader?: string;
  /**
   * Passed to the button as it is. The amount isn't checked here, so the caller must do that
   * before saving.
   */
  onSavePress?: () => void;
  changeAmount?: (typed: string) => void;
  /**
   * An empty string means that there is no error.
   */
  error?: string;
  /** The error isn't about the amount: it can be saved as it stands. */
  canRetry?: boolean;
  /**
   * Makes the field read-only, so the amount can't be edited during the request.
   */
  isLoading?: boolean;
  /** Above the title. */
  icon?: ReactNode;
}

/**
 * An error in the amount takes precedence over loading: if both are true, the button is inactive
 * and shows no progress.
 */
function saveButtonType(isWrong: boolean, isLoading: boolean): VynButtonTypes {
  if (isWrong) return VynButtonTypes.INACTIVE;
  return isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE;
}

/** Asks for an amount in rupees. It holds nothing: who shows it keeps what is typed and judges it. */
export function AmountSheet({
  isModalVisible = false,
  closeModal = () => {},
  modalHeader = '',
  modalAmount = '',
  modalSubHeader = '',
  onSavePress,
  changeAmount,
  error = '',
  canRetry = false,
  isLoading = false,
  icon,
}: AmountSheetProps) {
  // Separates a wrong amount from, for example, a failed request. With an error and `canRetry`,
  // the message is still shown, but the field isn't marked and the button stays active.
  const isWrong = error !== '' && !canRetry;
  // The field's value is compared as a number, so '', 0, '0' and '0.00' all leave it empty, while
  // '500' is shown as typed.
  return (
    <Drawer isVisible={isModalVisible} closeModal={closeModal} label={modalHeader}>
      <DrawerMarker />
      <View style={styles.column}>
        {icon}
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {modalHeader}
        </VynText>
        <RupeeField
          label={modalHeader}
          isWrong={isWrong}
          autoFocus
          editable={!isLoading}
          value={Number(modalAmount) === 0 ? '' : String(modalAmount)}
          onChangeText={changeAmount}
        />
        {error !== '' && (
          <VynText size="xxs" fontStyle="bold" color="error" accessibilityRole="alert">
            {error}
          </VynText>
        )}
        {modalSubHeader !== '' && (
          <VynText size="xxs" color={THEME.text_body_main} style={styles.note}>
            {modalSubHeader}
          </VynText>
        )}
        <VynButton
          text="Save"
          type={saveButtonType(isWrong, isLoading)}
          width={VynButtonWidthSize.LARGE}
          onPress={onSavePress}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  note: { lineHeight: 18 },
});
