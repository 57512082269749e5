/*
 * Sums up the chosen loan in plain sentences and starts its payment. The useLoanPayment hook holds
 * the payment's state: confirm starts it, a question is put to the customer in PayAgainDialog, and
 * an order replaces the whole page with the gateway's page, whose end is reported back to the same
 * hook. Next to this, the card balance is refreshed on focus to tell how much the customer can
 * still spend. Two sheets, at most one of them open, show the details and the terms.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { sumRupees } from '../../../core/helpers/money';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balances } from '../../../shared/cardBill/balances';
import { tenureInWords } from '../../../shared/emi/tenures';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { GatewayPage } from '../../../shared/store/payment/GatewayPage';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction, logLoanPage } from '../logLoan';
import { LoanDetailsModal } from './LoanDetailsModal';
import { bankAccNumberOf, interestOf, type LoanTerms } from './LoanTerms';
import { StepPage } from './StepPage';
import { useLoanPayment } from './useLoanPayment';

const pageName = 'LoanConfirmation';

interface LoanConfirmationProps {
  /**
   * Needed for the payment and for the interest rate, which the terms don't contain.
   */
  plan: LoanPlan;
  terms: LoanTerms;
  onBack: () => void;
}

/** Last step of the loan application. "Confirm" opens the payment gateway's page. */
export function LoanConfirmation({ plan, terms, onBack }: LoanConfirmationProps) {
  const { isBusy, question, order, confirm, end } = useLoanPayment(plan, terms);
  // Name of the open sheet, or null. Opening one replaces the other.
  const [sheet, setSheet] = useState<'details' | 'terms' | null>(null);
  useEffect(() => logLoanPage(pageName), []);
  useFocusEffect(() => {
    // Invalidation has to come first. Otherwise a balance that still counts as fresh could satisfy
    // fetchIfNeeded, and the page would go on showing the old value.
    balances.invalidate();
    balances.fetchIfNeeded();
  });
  // After a failed request, the cached balance may be outdated.
  const available = balances.useData(({ data, hasFailed }) =>
    hasFailed ? undefined : data?.availableBalance,
  );
  // Never below zero: 50000 available and a loan of 20000 leave 30000, while 15000 available would
  // give -5000 and is shown as 0. Undefined, while the balance is loading or after a failure,
  // removes the sentence from the text, but a result of 0 keeps it.
  const left =
    available === undefined ? undefined : Math.max(0, sumRupees([available, -terms.selectedAmount]));

  // This return comes after all the hooks, because React needs them to run in the same order on
  // every render. The component stays mounted behind the gateway's page, so the payment state is
  // still there when the page ends.
  if (order) return <GatewayPage page={{ html: order.html }} gateway="payu" onEnd={end} />;
  // Returns a press handler instead of acting at once. The calls in the JSX below run during
  // rendering, and the logging and the opening wait for the press.
  const open = (name: 'details' | 'terms', action: string) => () => {
    logLoanAction(pageName, action);
    setSheet(name);
  };
  // The same text decides whether the terms button is drawn and fills the sheet that it opens.
  const { vynCashTnC } = remoteConfigValues;
  return (
    <StepPage
      title="Confirm your loan"
      onBack={onBack}
      footer={
        <VynButton
          text="Confirm"
          type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={() => {
            logLoanAction(pageName, 'Confirm');
            // Gets no arguments, since the hook already received the plan and the terms on this
            // render.
            confirm();
          }}
        />
      }
    >
      <View style={styles.card}>
        <VynText color={THEME.text_body_main}>You’ll get</VynText>
        <MoneyComp amount={terms.selectedAmount} size="xxxl" hideSuperScript />
        <Icon name="arrow-downward" size={20} color={THEME.pl_text_green} />
        <VynText color={THEME.text_body_main}>in your account</VynText>
        <VynText size="m" fontStyle="bold" numberOfLines={1}>
          {bankAccNumberOf(terms.account)}
        </VynText>
        {terms.account.bankName && (
          <VynText size="xs" color={THEME.text_body_main} numberOfLines={1}>
            {terms.account.bankName}
          </VynText>
        )}
      </View>
      <VynText size="s" style={styles.text}>
        {'You’ll pay '}
        <VynText size="s" fontStyle="bold">
          {getMoney(terms.installmentAmount, true)}
        </VynText>
        {` each month for ${tenureInWords(terms.selectedTenure, terms.tenureUnit)}. Each EMI will be added to your card bill. `}
        The loan uses your card’s limit.
        {left !== undefined && ` You’ll have ${getMoney(left, true)} left to spend with your card.`}
      </VynText>
      <UnderlineButton text="See all details" onPress={open('details', 'SeeDetails')} />
      {vynCashTnC !== '' && (
        <UnderlineButton text="Terms & Conditions" onPress={open('terms', 'TermsAndConditions')} />
      )}
      <LoanDetailsModal
        isVisible={sheet === 'details'}
        terms={terms}
        interest={interestOf(plan)}
        closeModal={() => setSheet(null)}
      />
      <InfoSheet
        isVisible={sheet === 'terms'}
        onClose={() => setSheet(null)}
        icon="receipt"
        title="Terms & Conditions"
        text={vynCashTnC}
        button="Got it"
      />
      <PayAgainDialog question={question} of="loan" />
    </StepPage>
  );
}

/**
 * The larger line height gives room to the long paragraph with its bold amount.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.pl_bg_green,
  },
  text: { lineHeight: 23 },
});
