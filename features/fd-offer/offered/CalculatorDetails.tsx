/*
 * Lets the visitor try deposit amounts and shows what each would earn in a year. The slider
 * reports a chosen amount, which is kept here as state; annualEarnings turns it into figures on
 * each render, and the rows count up to them. Nothing is written back to FD_OFFER_DATA, so trying
 * amounts doesn't change the offer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { interestText, limitText } from '../../../shared/fd/depositFigures';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { BorderedBox } from '../../../ui/boxes/BorderedBox';
import { DashedLine } from '../../../ui/DashedLine';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { annualEarnings } from './annualEarnings';
import { FdCalculatorRow } from './FdCalculatorRow';
import { FdCalculatorSlider } from './FdCalculatorSlider';
import { InfoHeader } from './InfoHeader';

/**
 * Shared by all rows, so their figures count up in equal steps.
 */
const COUNT_BY = 100;

/** Calculator for the yearly earnings of a deposit, at the rates of the bank's offer. */
export function CalculatorDetails() {
  // Must match the initial amount in FdCalculatorSlider. The slider reports nothing until the
  // visitor has chosen an amount, so different starting values would show earnings for another
  // deposit than the one displayed.
  const [fdAmount, setFdAmount] = useState(FdDetailsState.config.onboarding.FD_MAXIMUM / 2);
  // The fallbacks here and below apply only to null or undefined terms, so that the calculator
  // works before the offer has its terms.
  const multiplier = FD_OFFER_DATA.multiplier ?? 1.1;
  const interestRate = FD_OFFER_DATA.interestRate ?? 6.5;
  // With the fallback terms, a deposit of 5000 gives a credit limit of "5500.00", interest of 325,
  // rewards of 316.8 and a total of 641.8. The limit is a string with two decimals, hence the
  // conversion to a number in its row.
  const earnings = annualEarnings({
    fdAmount,
    multiplier,
    interestRate,
    tenure: FD_OFFER_DATA.tenureYears ?? 1,
  });
  return (
    <BorderedBox borderRadius={10} style={styles.card}>
      <InfoHeader text="What you earn with an FD" logo={<RoundIcon name="insert-chart" />} />
      <FdCalculatorSlider onValueChange={setFdAmount} />
      <DashedLine style={styles.line} />
      <FdCalculatorRow
        text="Credit Limit"
        amount={Number(earnings.creditLimit)}
        rateData={{
          value: limitText(multiplier),
          colors: { backgroundColor: palette.blueTint, color: palette.blue },
        }}
        countBy={COUNT_BY}
      />
      <FdCalculatorRow
        text="Interest"
        amount={earnings.fdInterest}
        rateData={{
          value: interestText(interestRate),
          colors: { backgroundColor: palette.greenTint, color: palette.green },
        }}
        countBy={COUNT_BY}
      />
      <FdCalculatorRow text="Rewards" amount={earnings.rewards} countBy={COUNT_BY} />
      <DashedLine style={styles.line} />
      <FdCalculatorRow text="Total earnings" amount={earnings.annualEarning} countBy={COUNT_BY} />
    </BorderedBox>
  );
}

const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH * 0.85, alignSelf: 'center', marginVertical: '10%', paddingHorizontal: '5%' },
  line: { marginVertical: '5%' },
});
