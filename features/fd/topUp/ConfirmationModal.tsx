/*
 * Shows both amounts in a drawer with a single button. The drawer keeps no state: the parent
 * controls `isVisible`, and pressing "Continue" calls only `continueHandler`, so closing the
 * drawer at that point is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConfirmationModalProps {
  /**
   * Inserted into the text without formatting: 20000 appears as "Rs.20000", without separators.
   * The same applies to `creditLimit`.
   */
  fdAmount: number;
  creditLimit: number;
  isVisible: boolean;
  closeModal: () => void;
  continueHandler: () => void;
}

/**
 * Serves as both the visible heading and the label of the drawer, so the two can't differ.
 */
const title = 'Please Confirm';

/** Asks the customer to confirm the top-up amount of the FD and the new credit limit before the payment. */
export const ConfirmationModal = ({
  fdAmount,
  creditLimit,
  isVisible,
  closeModal,
  continueHandler,
}: ConfirmationModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label={title}>
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {`Please confirm the FD of Rs.${fdAmount} and the approved credit limit of Rs.${creditLimit}`}
      </VynText>
      <VynButton text="Continue" onPress={continueHandler} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
