import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AmountField } from './AmountField';
import { useTypedAmount } from './useTypedAmount';

interface InputModalProps {
  showInputModal: boolean;
  setShowInputModal: (isShown: boolean) => void;
  /** Title of the sheet, such as "Amount in INR". */
  label: string;
  /** Amount in the text field when the sheet opens. */
  inputData: string;
  /** Called with each valid amount, a moment after the customer has stopped typing. */
  setInputData: (amount: string) => void;
}

/**
 * Sheet in which the customer enters the amount to convert. It has no confirm button, because the amount is applied
 * automatically when the customer stops typing.
 */
export function InputModal({
  showInputModal,
  setShowInputModal,
  label,
  inputData,
  setInputData,
}: InputModalProps) {
  const { typed, setTyped, settle, amount, error } = useTypedAmount(inputData);
  useEffect(() => {
    if (amount) setInputData(amount);
  }, [amount, setInputData]);

  const close = () => {
    // Applies the typed amount now, because the customer may close the sheet right after typing.
    settle();
    setShowInputModal(false);
  };
  return (
    <Drawer
      isVisible={showInputModal}
      closeModal={close}
      // Replaces an invalid amount in the text field by the last valid amount, after the sheet has closed.
      onHidden={() => setTyped(inputData)}
      label={label}
    >
      <DrawerMarker />
      <View style={styles.column}>
        <VynText fontStyle="medium" textAlign="left">
          {label}
        </VynText>
        <AmountField
          label={label}
          isWrong={Boolean(error)}
          autoFocus
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={close}
          style={styles.field}
        />
        <AnnouncedText size="xxs" color="error" textAlign="left">
          {error ?? ' '}
        </AnnouncedText>
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s, marginTop: DIMENSIONS.SPACING.r },
  field: {
    height: 52,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.bg_grey,
    borderRadius: 10,
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_regular,
    letterSpacing: 1.2,
    color: THEME.text_black,
  },
});
