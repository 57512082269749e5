/*
 * Shows the terms of the selected EMI plan for the customer to agree to: the amount of each EMI,
 * the tenure, and the fees and taxes if there are any. The checkbox and the button come from
 * `ConsentDrawer`, which gets the visibility and the callbacks unchanged. Nothing is sent from
 * here: in `onAgree`, `Conversion` closes the sheet and then calls `confirm`.
 */
import { StyleSheet, View } from 'react-native';
import { sumRupees } from '../../../core/helpers/money';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { tenureInWords } from '../tenures';
import { ConsentDrawer } from './ConsentDrawer';
import { type InstalmentDetail, processingFeeOf } from './calculateInstalments';

interface ConversionDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  detail: InstalmentDetail;
  /**
   * "M" gives the text "each month for …". With another unit the text says "each EMI, for …", so
   * it doesn't promise monthly payments.
   */
  tenureUnit: string;
  /** True for an overdue bill, because the customer must pay the minimum amount due first. */
  isPaidFirst: boolean;
  onAgree: () => void;
}

export function ConversionDrawer({ detail, tenureUnit, isPaidFirst, ...sheet }: ConversionDrawerProps) {
  const { tenure, instalmentAmount, totalTaxesAmt } = detail;
  // NaN if the response contains no taxes.
  const costs = sumRupees([processingFeeOf(detail), totalTaxesAmt]);
  // The text about fees and taxes depends on `costs > 0`. This is false for NaN as well as for 0,
  // so the sheet leaves the text out if the taxes are missing.
  return (
    <ConsentDrawer
      {...sheet}
      title={isPaidFirst ? 'Agree to this EMI plan?' : 'Convert to EMI?'}
      consent="I agree to the"
      buttonText={isPaidFirst ? 'Agree and continue' : 'Confirm'}
    >
      <View style={styles.plan}>
        <VynText size="l" fontStyle="bold">
          {getMoney(instalmentAmount)}
        </VynText>
        <VynText size="xs" color={THEME.text_body_main}>
          {tenureUnit === 'M'
            ? `each month for ${tenureInWords(tenure, tenureUnit)}`
            : `each EMI, for ${tenureInWords(tenure, tenureUnit)}`}
        </VynText>
        {costs > 0 && (
          <VynText size="xs" color={THEME.text_body_main}>
            {`plus ${getMoney(costs)} in total for fees and taxes`}
          </VynText>
        )}
      </View>
      {isPaidFirst && (
        <VynText size="xs" color={THEME.text_body_main}>
          Your bill is overdue. In the next step, please pay the minimum amount due.
        </VynText>
      )}
    </ConsentDrawer>
  );
}

const styles = StyleSheet.create({
  plan: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
});
