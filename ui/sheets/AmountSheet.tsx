import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { RupeeField } from '../forms/RupeeField';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { Drawer } from './Drawer';
import { DrawerMarker } from './DrawerMarker';

interface AmountSheetProps {
  isModalVisible?: boolean;
  closeModal?: () => void;
  modalHeader?: string;
  /**
   * Text of the amount field, exactly as the customer has typed it. Don't format the text while the customer types,
   * because the next digits could get lost.
   */
  modalAmount?: string;
  /** Placeholder of the amount field, after the "₹" sign. */
  placeholder?: string;
  /** Small note below the amount field. */
  modalSubHeader?: string;
  onSavePress?: () => void;
  changeAmount?: (typed: string) => void;
  error?: string;
  /**
   * True if the error wasn't caused by the amount, such as a lost connection. The customer can then save the same
   * amount again.
   */
  canRetry?: boolean;
  isLoading?: boolean;
  icon?: ReactNode;
  fieldLabel?: string;
  saveText?: string;
  canSave?: boolean;
}

function saveButtonType(isWrong: boolean, isLoading: boolean): VynButtonTypes {
  if (isWrong) return VynButtonTypes.INACTIVE;
  return isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE;
}

/** Asks for an amount in rupees. The parent component stores and validates the amount. */
export function AmountSheet({
  isModalVisible = false,
  closeModal = () => {},
  modalHeader = '',
  modalAmount = '',
  placeholder,
  modalSubHeader = '',
  onSavePress,
  changeAmount,
  error = '',
  canRetry = false,
  isLoading = false,
  icon,
  fieldLabel,
  saveText = 'Save',
  canSave = true,
}: AmountSheetProps) {
  const isWrong = error !== '' && !canRetry;
  return (
    <Drawer isVisible={isModalVisible} closeModal={closeModal} label={modalHeader}>
      <DrawerMarker />
      <View style={styles.column}>
        {icon}
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {modalHeader}
        </VynText>
        {fieldLabel && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.label}>
            {fieldLabel}
          </VynText>
        )}
        <RupeeField
          label={fieldLabel ?? modalHeader}
          isWrong={isWrong}
          autoFocus
          editable={!isLoading}
          value={modalAmount}
          placeholder={placeholder}
          onChangeText={changeAmount}
        />
        {error !== '' && (
          <AnnouncedText size="xxs" fontStyle="bold" color="error">
            {error}
          </AnnouncedText>
        )}
        {modalSubHeader !== '' && (
          <VynText size="xxs" color={THEME.text_body_main} style={styles.note}>
            {modalSubHeader}
          </VynText>
        )}
        <VynButton
          text={saveText}
          type={saveButtonType(isWrong || !canSave, isLoading)}
          width={VynButtonWidthSize.LARGE}
          onPress={onSavePress}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  label: { alignSelf: 'stretch' },
  note: { lineHeight: 18 },
});
