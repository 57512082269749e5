/*
 * Lists the figures of a loan in a sheet that has nothing to confirm. The values arrive already
 * calculated in the terms, and this code just formats them as money, tenure or rate, so they agree
 * with the page that opened the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { tenureInWords } from '../../../shared/emi/tenures';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DetailRow } from '../DetailRow';
import type { LoanTerms } from './LoanTerms';

interface LoanDetailsModalProps {
  isVisible: boolean;
  /**
   * Its processingAmount is NaN when the fee is unknown. The fee box is then left out, whereas a
   * fee of 0 is still shown.
   */
  terms: LoanTerms;
  /** Interest rate, such as "1.5% p.m". */
  interest: string | undefined;
  /**
   * Used by the drawer and by the "Got it" button. The sheet keeps no state of its own, so it
   * closes when the parent changes isVisible.
   */
  closeModal: () => void;
}

/**
 * A missing rate shows as a dash, so the row stays in its place. The unknown fee is tested with
 * Number.isNaN because NaN isn't equal to itself and a comparison with === would never match.
 */
export const LoanDetailsModal = ({ isVisible, terms, interest, closeModal }: LoanDetailsModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} onBack={() => {}} label="Details">
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Details
      </VynText>
      <View style={styles.box}>
        <DetailRow title="Amount" text={getMoney(terms.selectedAmount, true)} />
        <DetailRow title="Interest Rate" text={interest ? `@ ${interest}` : '–'} />
        <DetailRow title="EMI Amount" text={getMoney(terms.installmentAmount, true)} />
        <DetailRow title="Tenure" text={tenureInWords(terms.selectedTenure, terms.tenureUnit)} />
        <DetailRow title="Total Interest" text={getMoney(terms.totalInterest, true)} />
      </View>
      {!Number.isNaN(terms.processingAmount) && (
        <View style={styles.fee}>
          <DetailRow title="Processing Fee" text={getMoney(terms.processingAmount, true)} />
        </View>
      )}
      <VynButton text="Got it" onPress={closeModal} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  box: {
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  fee: {
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
