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
  /** As it is typed: text that is put right meanwhile would lose what follows. */
  modalAmount?: string;
  /** Shown in the empty field, after the rupee sign. */
  placeholder?: string;
  /** A small note under the field. */
  modalSubHeader?: string;
  onSavePress?: () => void;
  changeAmount?: (typed: string) => void;
  error?: string;
  /** The error isn't about the amount: it can be saved as it stands. */
  canRetry?: boolean;
  isLoading?: boolean;
  /** Above the title. */
  icon?: ReactNode;
  /** Above the field. */
  fieldLabel?: string;
  saveText?: string;
  /** False: there is nothing to save yet. */
  canSave?: boolean;
}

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
