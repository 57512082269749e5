import { StyleSheet, View } from 'react-native';
import { DepositPicture } from '../../../shared/fd/DepositPicture';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FixedDepositModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

const title = 'Why Fixed Deposit';
const texts = [
  "This FD secures your credit card against any unforeseen situations related to bill payment. That's not all! With the attractive interest rate, you will also be multiplying your money while enjoying your credit card! Higher the FD amount, higher your credit limit! So choose wisely!",
  'And guess what! You can close the FD anytime from this app with no charges',
];

/** What the deposit is good for. */
export const FixedDepositModal = ({ isVisible, closeModal }: FixedDepositModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label={title}>
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <DepositPicture width={DIMENSIONS.CONTAINER_WIDTH * 0.5} />
      {texts.map((text) => (
        <VynText key={text} size="xs" color={THEME.text_body_main} style={styles.text}>
          {text}
        </VynText>
      ))}
      <VynButton text="Got It" onPress={closeModal} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 20 },
});
