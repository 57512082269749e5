import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { TextInput } from '../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface AmountSheetProps {
  isModalVisible?: boolean;
  closeModal?: () => void;
  modalHeader?: string;
  /** As it is typed; nothing is shown for 0. */
  modalAmount?: string | number;
  /** A small note under the field. */
  modalSubHeader?: string;
  onSavePress?: () => void;
  changeAmount?: (typed: string) => void;
  error?: string;
  isLoading?: boolean;
  /** Above the title. */
  icon?: ReactNode;
}

function saveButtonType(error: string, isLoading: boolean): VynButtonTypes {
  if (error) return VynButtonTypes.INACTIVE;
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
  isLoading = false,
  icon,
}: AmountSheetProps) {
  return (
    <Drawer isVisible={isModalVisible} closeModal={closeModal} label={modalHeader}>
      <DrawerMarker />
      <View style={styles.column}>
        {icon}
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {modalHeader}
        </VynText>
        <View style={[styles.field, error !== '' && styles.wrong]}>
          <VynText size="l" fontStyle="semiBold" color={THEME.text_gray}>
            ₹
          </VynText>
          <TextInput
            accessibilityLabel={modalHeader}
            aria-invalid={error !== ''}
            autoFocus
            editable={!isLoading}
            keyboardType="numeric"
            returnKeyType="done"
            value={Number(modalAmount) === 0 ? '' : String(modalAmount)}
            onChangeText={changeAmount}
            style={styles.input}
          />
        </View>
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
          type={saveButtonType(error, isLoading)}
          width={VynButtonWidthSize.LARGE}
          onPress={onSavePress}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    height: 60,
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.waitlist_blue,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
  },
  wrong: { borderColor: THEME.text_error },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_xl,
  },
  note: { lineHeight: 18 },
});
