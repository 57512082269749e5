/*
 * Presents the calculated costs of a loan in a sheet: four figures in a grid, the processing fee
 * if it is known, and the monthly instalment. Both the drawer and its content wait for costs, so
 * the sheet can be rendered before a quote exists. Pressing the button logs the step and passes
 * control to the parent through onContinue, while closing the sheet goes through closeModal.
 * Nothing is calculated or stored here.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { tenureInWords } from '../../../shared/emi/tenures';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction } from '../logLoan';
import type { LoanCosts } from './LoanTerms';

interface LoanSummaryProps {
  isVisible: boolean;
  /**
   * Undefined as long as the costs can't be given yet. A processingAmount of NaN hides the fee
   * box, but 0 doesn't.
   */
  costs: LoanCosts | undefined;
  /** Interest rate, such as "1.5% p.m". */
  interest: string | undefined;
  closeModal: () => void;
  /**
   * Called after the press is logged. This component doesn't close the sheet itself, so the parent
   * decides what happens to it.
   */
  onContinue: () => void;
}

/** Sheet with the costs of the loan. It opens before the customer chooses the account that receives the money. */
export function LoanSummary({ isVisible, costs, interest, closeModal, onContinue }: LoanSummaryProps) {
  const proceed = () => {
    logLoanAction('LoanSummary', 'Proceed');
    onContinue();
  };
  // A request to show the sheet has no effect until there are costs, which prevents an empty
  // drawer. The second check around the content also tells TypeScript that costs is defined there.
  // Without a rate, its cell shows a dash and the grid keeps its four cells.
  return (
    <Drawer isVisible={isVisible && costs !== undefined} closeModal={closeModal} label="Review details">
      <DrawerMarker />
      {costs && (
        <View style={styles.column}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            Review details
          </VynText>
          <SheetScroll
            footer={
              <VynButton text={remoteConfigValues.vynCashProceedCtaText.reviewDetail} onPress={proceed} />
            }
          >
            <View style={styles.cells}>
              <Cell title="Principal Amount" text={getMoney(costs.selectedAmount, true)} />
              <Cell title="Tenure" text={tenureInWords(costs.selectedTenure, costs.tenureUnit)} />
              <Cell title="Rate of Interest" text={interest ?? '–'} />
              <Cell title="Total Interest" text={getMoney(costs.totalInterest, true)} />
            </View>
            {!Number.isNaN(costs.processingAmount) && (
              <InfoContainer mainStyle={styles.fee}>
                <VynText size="xxs" textAlign="left">
                  {'Processing fee of '}
                  <VynText size="xxs" fontStyle="bold">
                    {getMoney(costs.processingAmount, true)}
                  </VynText>
                  {' will be added to your first EMI'}
                </VynText>
              </InfoContainer>
            )}
            <View style={styles.instalment}>
              <VynText size="xxs" color={THEME.text_body_main}>
                {`EMI amount per month for your ${costs.selectedCategory} Cash is`}
              </VynText>
              <MoneyComp amount={costs.installmentAmount} size="xl" hideSuperScript />
              <VynText size="xxs" color={THEME.text_body_main}>
                + applicable taxes
              </VynText>
            </View>
          </SheetScroll>
        </View>
      )}
    </Drawer>
  );
}

/**
 * The accessible view groups title and value, so that a screen reader reads them as one item, such
 * as "Tenure" followed by its length.
 */
const Cell = ({ title, text }: { title: string; text: string }) => (
  <View accessible style={styles.cell}>
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
      {title}
    </VynText>
    <VynText size="m" fontStyle="bold" textAlign="left">
      {text}
    </VynText>
  </View>
);

/**
 * Cells of 50% make two columns, so the four figures fill two rows. Only the rows have a gap: a
 * gap between the columns would push the width over 100% and wrap every second cell.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: DIMENSIONS.SPACING.r },
  cell: { width: '50%', gap: DIMENSIONS.SPACING.xs },
  fee: { width: '100%', marginVertical: DIMENSIONS.SPACING.r },
  instalment: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    marginBottom: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.pl_bg_green,
  },
});
