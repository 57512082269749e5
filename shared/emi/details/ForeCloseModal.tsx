/*
 * Asks the customer to confirm a foreclosure in a drawer that shows the amount first. The drawer
 * has two states, a loader or the question with its amount and button. It keeps no state and sends
 * no request: the parent supplies the amount and acts on the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

interface ForeCloseModalProps {
  isVisible: boolean;
  /**
   * Also the label of the drawer, so it is needed while the loader is still showing.
   */
  question: string;
  /** Amount that the customer pays for the foreclosure. Undefined while it is loading. */
  amount: number | undefined;
  /**
   * Takes precedence over `amount`: during a reload, the loader replaces an amount that is already
   * known, and the button goes with it.
   */
  isLoading: boolean;
  closeModal: () => void;
  /**
   * Can only be called while an amount is visible, because the button is rendered together with
   * it. The drawer doesn't close itself here.
   */
  confirmPressed: () => void;
}

export const ForeCloseModal = ({
  isVisible,
  question,
  amount,
  isLoading,
  closeModal,
  confirmPressed,
}: ForeCloseModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label={question}>
    <DrawerMarker />
    <View style={styles.column}>
      {isLoading || amount === undefined ? (
        <View style={styles.waiting}>
          <LoaderAnimation height={64} width={64} />
        </View>
      ) : (
        <>
          <VynText size="s" fontStyle="semiBold" accessibilityRole="header">
            {question}
          </VynText>
          <View style={styles.amount}>
            <VynText size="xs">Foreclosure amount of</VynText>
            <VynText size="xxl" style={{ fontFamily: THEME.text_mont_font_family_bold }}>
              {getMoney(amount)}
            </VynText>
            <VynText size="xs">{'will be added to your next\nmonth’s statement'}</VynText>
          </View>
          <VynButton text="Confirm" onPress={confirmPressed} />
        </>
      )}
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  waiting: { height: 160, alignItems: 'center', justifyContent: 'center' },
  amount: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.pl_bg_green,
  },
});
