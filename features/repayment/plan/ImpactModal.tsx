import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { RepaymentSheet } from '../RepaymentSheet';
import { TextLines } from '../TextLines';

interface ImpactModalProps {
  isVisible: boolean;
  closeModal: () => void;
  onConfirm: () => void;
  btnLoading?: boolean;
  /** Consequences that the customer must accept. By default, the texts about the report to the credit bureaus. */
  modalText?: readonly string[];
}

const bureaus = [
  'We’ll report this to credit bureaus, such as CIBIL.',
  'This will show in your credit report and may lower your credit score.',
];

/**
 * Explains the consequences of a choice, such as a report to the credit bureaus, and asks the customer to accept them.
 */
export const ImpactModal = ({
  isVisible,
  closeModal,
  onConfirm,
  btnLoading = false,
  modalText = bureaus,
}: ImpactModalProps) => (
  <RepaymentSheet title="Are you sure?" isVisible={isVisible} closeModal={closeModal}>
    <RoundIcon name="warning" size={56} color={palette.red} backgroundColor={palette.redTint} />
    <View style={styles.panel}>
      <TextLines lines={modalText} />
    </View>
    <VynButton
      type={btnLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
      color={THEME.text_overdue}
      text="Accept & Proceed"
      width={VynButtonWidthSize.LARGE}
      onPress={onConfirm}
    />
    <UnderlineButton text="Back" onPress={closeModal} />
  </RepaymentSheet>
);

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: palette.redTint,
  },
});
