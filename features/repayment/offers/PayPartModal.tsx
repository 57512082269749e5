import { StyleSheet } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';

interface PayPartModalProps {
  isVisible: boolean;
  closeModal: () => void;
  onPayPart: () => void;
  onLeave: () => void;
}

/** For who is about to leave without a payment. */
export const PayPartModal = ({ isVisible, closeModal, onPayPart, onLeave }: PayPartModalProps) => (
  <RepaymentSheet title="Too much at once?" isVisible={isVisible} closeModal={closeModal}>
    <VynText color={THEME.text_body_main} style={styles.text}>
      You can pay a part of it now and the rest later. Each payment lowers what you owe.
    </VynText>
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text="Pay a part"
      width={VynButtonWidthSize.LARGE}
      onPress={onPayPart}
    />
    <UnderlineButton text="Not now" onPress={onLeave} />
  </RepaymentSheet>
);

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
