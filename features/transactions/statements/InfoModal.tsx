/*
 * Explains an amount on the bill in a drawer. The caller owns the visibility: the drawer holds no
 * state, and both ways of closing it report false through setInfoModal, so it stays open until the
 * caller passes a false showInfoModal.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InfoModalProps {
  showInfoModal: boolean;
  /**
   * Called here with false only. A caller may therefore pass a state setter directly or a function
   * that ignores the argument.
   */
  setInfoModal: (isShown: boolean) => void;
  /** Explanation of an amount on the bill. The default text explains the current outstanding. */
  text?: string;
}

export function InfoModal({
  showInfoModal,
  setInfoModal,
  text = 'Your Current Outstanding amount includes your unsettled Transaction, Pending EMI Charges, Interest and other Fees chargeable if any',
}: InfoModalProps) {
  const close = () => setInfoModal(false);
  return (
    <Drawer isVisible={showInfoModal} closeModal={close} label="About this amount">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText style={styles.text}>{text}</VynText>
        <Button text="Got It" shadow={false} onPress={close} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  text: { lineHeight: 20 },
});
