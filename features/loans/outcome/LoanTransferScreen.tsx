/*
 * Turns the backend's status of a confirmed loan into a result page or a redirect. The status
 * comes from useLoanOutcome, and getLoanStatusData supplies the texts for a status that has a
 * result to show here. For any other status, an effect replaces this route with the error page or
 * the pending page. A waiting message fills the time until one of these is decided.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { tenureInWords } from '../../../shared/emi/tenures';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { DashedLine } from '../../../ui/DashedLine';
import { getMoney } from '../../../ui/money/getMoney';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { bankAccNumberOf } from '../application/LoanTerms';
import { DetailRow } from '../DetailRow';
import { logLoanPage } from '../logLoan';
import { getLoanStatusData, hasTransferFailed } from '../myLoans/loanStatus';
import { OutcomePage } from './OutcomePage';
import { useLoanOutcome } from './useLoanOutcome';

/**
 * Shows the result of a loan that the customer has just confirmed: the money is transferred to the bank account, or
 * refunded to the card.
 */
export default function LoanTransferScreen() {
  // The route can be opened without params. Outcome is a separate component so that its hooks only
  // run when there is an emiId to look up.
  const confirmed = useParams('LoanTransferScreen');
  return confirmed ? <Outcome {...confirmed} /> : <Redirect to="MyLoanDashboard" />;
}

/**
 * Combines the loaded loan with the terms from the route. The terms are missing if
 * TransactionPendingScreen opened the route, because it passes only the emiId.
 */
function Outcome({ emiId, terms }: NonNullable<Routes['LoanTransferScreen']>) {
  const navigation = useNavigation();
  const loan = useLoanOutcome(emiId);
  // Empty while the loan is loading, if it couldn't be loaded, and for a status without a result,
  // such as "Transaction Pending".
  const data = getLoanStatusData(loan?.issuerEmiRequestStatus);
  useEffect(() => logLoanPage('LoanTransferScreen'), []);

  useEffect(() => {
    // Undefined means that the loan is still loading, so nothing is decided yet. Null goes on: a
    // loan that couldn't be loaded has no failed status, so it opens the pending page.
    if (loan === undefined || data) return;
    const hasFailed = hasTransferFailed(loan?.issuerEmiRequestStatus);
    // Waits for focus, so that a late status doesn't pull the customer away from another page.
    navigation.whenFocused(() => {
      // Replacing the route keeps the waiting page out of the back history.
      if (hasFailed) navigation.replace('TransferErrorScreen');
      else navigation.replace('TransactionPendingScreen', { emiId });
    });
  }, [navigation, emiId, loan, data]);

  // The customer can leave while the status of the loan is loading, because the list of loans shows the status too.
  const leave = () => {
    navigation.replace('MyLoanDashboard');
    // Tells the caller that the back key has been handled, so that the default step back doesn't
    // follow.
    return true;
  };
  // Also covers the moment between a status without a result and the redirect by the effect, so
  // the customer sees no empty page.
  if (!loan || !data)
    return (
      <ScreenWithHeader
        navigation={navigation}
        title="VynCash"
        onBackPress={leave}
        screenBgColor={THEME.bg_white}
      >
        <View style={styles.waiting}>
          <LoaderAnimation height={96} width={96} />
          <AnnouncedText size="m" fontStyle="bold">
            Checking if the loan has reached your bank account …
          </AnnouncedText>
        </View>
      </ScreenWithHeader>
    );
  // The amount and category come from the loan, so they appear even without terms. The account,
  // EMI and tenure need both the terms and a good result.
  return (
    <OutcomePage isGood={data.isGood} title={data.text} paragraphs={[data.subText]}>
      <View style={styles.details}>
        <DashedLine />
        <DetailRow title="Amount" text={getMoney(loan.loanAmt, true)} />
        <DetailRow title="Category" text={loan.productCategory} />
        {/* A failed loan has no EMIs to repay, because the amount is refunded to the card. */}
        {terms && data.isGood && (
          <>
            <DetailRow title="Account" text={bankAccNumberOf(terms.account)} />
            <DetailRow title="EMI" text={getMoney(terms.installmentAmount, true)} />
            <DetailRow title="Tenure" text={tenureInWords(terms.selectedTenure, terms.tenureUnit)} />
          </>
        )}
        <DetailRow title="Txn ID" text={emiId} />
      </View>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({
  details: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
});
