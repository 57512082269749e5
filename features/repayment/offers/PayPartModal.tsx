/*
 * Offers a smaller payment in a sheet and hands the customer’s choice back to the caller. It keeps
 * no state: the caller controls the visibility, and each button passes its press straight to one
 * handler.
 */
import { StyleSheet } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';

interface PayPartModalProps {
  isVisible: boolean;
  closeModal: () => void;
  /**
   * Neither button calls closeModal, which goes only to the sheet. A handler that should also hide
   * the sheet has to see to that itself.
   */
  onPayPart: () => void;
  onLeave: () => void;
}

/** Suggests a smaller payment to customers who leave the payment page without paying. */
export const PayPartModal = ({ isVisible, closeModal, onPayPart, onLeave }: PayPartModalProps) => (
  <RepaymentSheet title="Can’t pay the full amount now?" isVisible={isVisible} closeModal={closeModal}>
    <VynText color={THEME.text_body_main} style={styles.text}>
      You can pay a smaller amount now and the rest later. Each payment lowers the amount you owe.
    </VynText>
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text="Pay a smaller amount"
      width={VynButtonWidthSize.LARGE}
      onPress={onPayPart}
    />
    <UnderlineButton text="Not now" onPress={onLeave} />
  </RepaymentSheet>
);

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
