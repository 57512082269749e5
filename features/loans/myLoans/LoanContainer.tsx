/*
 * Draws a loan as a card that can be pressed, with its amounts, status and repayment progress.
 * `MyLoanDashboard` passes in the loan and its own navigation object. A press logs the action and
 * opens `LoanDetails` with the same loan object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { postedShare } from '../../../shared/emi/Emi';
import { EmiProgress } from '../../../shared/emi/EmiProgress';
import { statusColour } from '../../../shared/emi/emiStatus';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction } from '../logLoan';
import { PurposePicture } from '../PurposePicture';
import type { LoanInstalment } from './loans';

interface LoanContainerProps {
  singleEmiData: LoanInstalment;
  /**
   * Asks for `navigate` alone, so the card can't replace or leave the page it's on.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * `memo` compares both props by reference. The card is drawn again when the list holds a new loan
 * object, but not when the dashboard renders again with the same ones. Changing a loan in place
 * would therefore not show up here.
 */
export const LoanContainer = memo(function LoanContainer({ singleEmiData, navigation }: LoanContainerProps) {
  const { instalmentName, status, effectiveDate, totalPrincipalAmt, instalmentAmount } = singleEmiData;
  // Used for both the badge and the progress bar, so the two match. With an empty status the badge
  // is hidden, but the bar still uses this colour.
  const color = statusColour(status);
  const open = () => {
    // The two logs spell this action differently: `EventLogger` gets "LoanDetailsCta", while
    // Amplitude gets "LoanDetailsCTA" through `action_name`. The page name matches the one that
    // the dashboard logs when it's opened.
    logLoanAction('VynCashDashboard', 'LoanDetailsCta', { action_name: 'LoanDetailsCTA' });
    navigation.navigate('LoanDetails', { singleEmiData });
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      <View style={styles.row}>
        <PurposePicture purpose={instalmentName} size={52} />
        <View style={styles.name}>
          <VynText size="m" fontStyle="semiBold" textAlign="left" numberOfLines={1}>
            {instalmentName}
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {effectiveDate ? getFormattedDate({ date: effectiveDate }) : ''}
          </VynText>
        </View>
        {status !== '' && (
          <View style={[styles.badge, { backgroundColor: color }]}>
            <VynText size="xxxs" fontStyle="semiBold" color="white">
              {status}
            </VynText>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <Amount title="Principal Amount" amount={totalPrincipalAmt} />
        <Amount title="EMI Amount" amount={instalmentAmount} />
      </View>
      <EmiProgress share={postedShare(singleEmiData)} color={color} />
    </Touchable>
  );
});

/**
 * Reuses the `name` style, whose `flex: 1` gives the two amounts in a row equal widths. A long
 * amount shrinks to fit on its single line instead of wrapping.
 */
const Amount = ({ title, amount }: { title: string; amount: number }) => (
  <View style={styles.name}>
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
      {title}
    </VynText>
    <MoneyComp amount={amount} size="m" adjustsFontSizeToFit numberOfLines={1} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.pl_bg_green,
    ...SHADOW.level_1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  name: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  badge: { paddingHorizontal: DIMENSIONS.SPACING.s, paddingVertical: 3, borderRadius: 10 },
});
