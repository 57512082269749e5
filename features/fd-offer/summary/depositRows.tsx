/*
 * Converts the figures of a deposit into the rows that `SummaryList` draws. The amount at maturity
 * is worked out first, because it decides both the value and the visibility of its row. The
 * callbacks in `Ways` end up in small components beside the values, so this function needs no
 * navigation or state.
 */
import { StyleSheet, View } from 'react-native';
import { calculateFdInterest, getTenure, interestText, limitText } from '../../../shared/fd/depositFigures';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SummaryRow } from './SummaryList';

interface Deposit {
  fdAmount: number | null;
  creditLimit: number | null;
  interestRate: number | null;
  tenureYears: number | null;
  /**
   * If this is missing, null or 0, the credit limit is shown without a badge.
   */
  multiplier?: number | null;
  isMetal: boolean;
}

interface Ways {
  /** Opens the page where the applicant can change the deposit. */
  onChange?: () => void;
  /**
   * Called from the link beside "Plastic". A metal deposit has no such link.
   */
  onWantMetal: () => void;
}

/** Returns the rows with the details of a deposit, for both summary pages. */
export function depositRows(deposit: Deposit, { onChange, onWantMetal }: Ways): SummaryRow[] {
  const { fdAmount, creditLimit, interestRate, tenureYears, multiplier, isMetal } = deposit;
  // A missing tenure counts as 1 year in the calculation. A missing rate is passed as undefined,
  // and if the result is NaN, the maturity row below is hidden.
  const maturityAmount = calculateFdInterest({
    fdAmount,
    rateOfInt: interestRate ?? undefined,
    tenure: tenureYears ?? 1,
  });
  // The rows appear on the page in this order, and "Card Type" has no dash because it ends the
  // list. The badge for `multiplier` uses a ternary because `0 && …` would give React Native a
  // bare 0 to render outside a text element.
  return [
    {
      id: 0,
      label: 'FD Amount',
      value: fdAmount,
      isCurreny: true,
      logo: 'account-balance',
      sideComp: onChange && <ChangeButton onPress={onChange} />,
      showDash: true,
      visible: true,
    },
    {
      id: 1,
      label: 'Credit Limit',
      value: creditLimit,
      isCurreny: true,
      logo: 'credit-card',
      sideComp: multiplier ? <Badge text={limitText(multiplier)} /> : undefined,
      showDash: true,
      visible: true,
    },
    {
      id: 2,
      label: `FD Amount on maturity of ${getTenure(tenureYears)}`,
      value: maturityAmount,
      isCurreny: true,
      valueColor: THEME.state_success,
      logo: 'insert-chart',
      sideComp: <Badge text={` @${interestText(interestRate ?? undefined)}`} />,
      showDash: true,
      visible: !Number.isNaN(maturityAmount),
    },
    {
      id: 3,
      label: 'Card Type',
      value: isMetal ? 'Metal' : 'Plastic',
      isCurreny: false,
      logo: 'star',
      sideComp: !isMetal && (
        <VynText size="xs" fontStyle="semiBold" color="primary" underline role="button" onPress={onWantMetal}>
          Want METAL?
        </VynText>
      ),
      showDash: false,
      visible: true,
    },
  ];
}

const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <VynText size="xxs" fontStyle="bold" color="success">
      {text}
    </VynText>
  </View>
);

/**
 * Shared by the height, the touch area and the corner radius, so they change together. A radius of
 * 32 / 2 = 16 makes the ends of the button half circles.
 */
const BUTTON = 32;
const ChangeButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={hitSlopFor(BUTTON)} style={styles.change}>
    <VynText size="xs" fontStyle="semiBold" color="primary">
      Change
    </VynText>
  </Touchable>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 10,
    backgroundColor: THEME.bg_tint_green,
  },
  change: {
    height: BUTTON,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: BUTTON / 2,
    borderColor: THEME.waitlist_blue,
  },
});
