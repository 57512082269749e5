/*
 * Shows one card transaction and coordinates what the customer can do with it. Whenever the page
 * gets focus, it loads the transaction through `useTransaction` and hands the result to the
 * summary, the action rows and the sheets. Rows ask for a sheet by setting `sheet`, and a sheet's
 * action ends in `show`, which loads the transaction again so that the rows match the new state.
 * Adding a bank account happens on another page, and a flag in `GLOBAL_DATA` carries the customer
 * back to the account sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { isUnsettled } from '../../../core/helpers/isUnsettled';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { callBot } from '../../../shared/support/callBot';
import { type RefundAccount, readAccounts } from '../../../shared/support/closure/refundAccounts';
import { RepaySheet } from '../../../shared/transactions/points/RepaySheet';
import { repayableOf, usePointsRepayment } from '../../../shared/transactions/points/usePointsRepayment';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ListError } from '../../../ui/placeholders/ListError';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { RefundView } from '../refund/RefundView';
import { SelectRefundBankAccountModal } from '../refund/SelectRefundBankAccountModal';
import { BreakdownSheet } from './BreakdownSheet';
import { EmiConversionView } from './EmiConversionView';
import { MultiButtons } from './MultiButtons';
import { RedeemRewardsView } from './RedeemRewardsView';
import { TransactionSummary } from './TransactionSummary';
import { useTransaction } from './useTransaction';

const pageName = 'TransactionDetails';

/**
 * Page with the details of a transaction, and its actions: EMIs, repayment with points, refund transfer and support.
 */
export default function TransactionsDetails() {
  // The page can open without parameters. The id then falls back to an empty string, and support
  // stays hidden unless `showSupport` is exactly true.
  const { transactionId = '', showSupport } = useParams('TransactionsDetails') ?? {};
  // The key resets the page's state if a push notification opens another transaction while the page is open.
  return (
    <Details key={transactionId} transactionId={String(transactionId)} showSupport={showSupport === true} />
  );
}

/**
 * Holds the state for one transaction id. It relies on the `key` set above: with another id it
 * mounts afresh, so no open sheet or account list carries over.
 */
function Details({ transactionId, showSupport }: { transactionId: string; showSupport: boolean }) {
  const navigation = useNavigation();
  // There are three cases: `loaded` is undefined until the first load ends, `loaded` without a
  // transaction means that the backend has no data yet, and otherwise the full page is shown.
  const { loaded, load } = useTransaction(transactionId);
  const { transaction } = loaded ?? {};
  // One value for all three sheets, so two of them can't be open at once.
  const [sheet, setSheet] = useState<'breakdown' | 'repay' | 'accounts' | null>(null);
  // Doubles as the loading flag of the transfer button. While it is 'loading', the sheet gets an
  // empty list.
  const [accounts, setAccounts] = useState<readonly RefundAccount[] | 'loading'>([]);
  const closeSheet = () => setSheet(null);

  // Loads or reloads the transaction. Failures are handled here, so the returned promise also
  // resolves after an error, and callers have to check the focus before they go on.
  const show = () =>
    load().catch((error) => {
      // If the customer has already left, going back would close the wrong page. An expired
      // session is not handled here either.
      if (isSessionExpired(error) || !navigation.isFocused()) return;
      // Only an error with an HTTP status gets this toast: a 404 shows it, a request without an
      // answer doesn't. The page closes in both cases.
      if (httpStatusOf(error) !== undefined) toast.show('Please try after some time', 'long');
      navigation.goBack();
    });
  // Reads the accounts anew on each call, so an account that was just added is in the list. The
  // sheet opens only after the list has arrived, and if reading fails it stays closed.
  const chooseAccount = async () => {
    setAccounts('loading');
    try {
      setAccounts(await readAccounts());
      setSheet('accounts');
    } catch (error) {
      // Ends the loading state, so the customer can press the transfer button again.
      setAccounts([]);
      const hasAnswer = httpStatusOf(error) !== undefined;
      // Reports only failures without an answer from the backend. Refusals with a status and
      // expired sessions are left out of the error log.
      if (!hasAnswer && !isSessionExpired(error))
        sendErrorToFirebase(`Error in getting getUserAccounts in BankDetials ${error}`);
      showErrorToast(error, {}, hasAnswer ? 'Please try after some time' : 'Error in Service', 'long');
    }
  };
  // Runs on each focus and not just on the first render, because pages opened from here, such as
  // the EMI conversion, can change what this page has to show.
  useFocusEffect(() => {
    pointsBalance.fetchIfNeeded();
    show().then(() => {
      // The focus is checked again because the load takes time: the customer may have left, or
      // `show` may have closed the page. The flag then stays set.
      if (!GLOBAL_DATA.openBankSelectModal || !navigation.isFocused()) return;
      // The customer has added a bank account on another page for this refund, so the sheet with the accounts opens
      // again.
      GLOBAL_DATA.openBankSelectModal = false;
      chooseAccount();
    });
  });

  // Repays with points after the customer has confirmed in the sheet. The sheet closes first, so
  // the progress shows on the button behind it.
  const redeem = async () => {
    closeSheet();
    const purchase = transaction && repayableOf(transaction);
    if (!purchase) return;
    // Reads the store at the time of the press instead of subscribing to it, since only the action
    // is needed here.
    const spent = await usePointsRepayment.getState().repay(purchase);
    if (spent?.is === 'spent') toast.show('Transaction repaid with points', 'long');
    // A refusal changes nothing, so it needs no reload. Other results reload the transaction, even
    // those without the success toast.
    if (spent && spent.is !== 'refused') show();
  };
  const askSupport = () => {
    analytics.event('Action_TransactionDetails_Support');
    // The support button also appears if the backend has no data about the transaction, so the id
    // can be undefined here.
    callBot(navigation, { calledFrom: 'transaction', chatBotTransactionId: transaction?.transactionId });
  };

  const { originalTxnId, amount } = transaction ?? {};
  return (
    <ScreenWithHeader navigation={navigation} title="Transaction">
      <ScrollView contentContainerStyle={styles.page}>
        {!loaded && <Loading />}
        {loaded && !transaction && (
          <ListError header="We don’t have the details of this transaction yet." description="" />
        )}
        {loaded && transaction && (
          <>
            <TransactionSummary
              transaction={transaction}
              onSeeDetails={() => {
                // Logs the press under `pageName`, which differs from the route's name
                // "TransactionsDetails".
                EventLogger.actionEvent({ action: 'SeeDetails', pageName });
                setSheet('breakdown');
              }}
            />
            {isUnsettled(transaction.state) && (
              <ActionRow
                icon="schedule"
                tone="amber"
                title="Not final yet"
                text={
                  transaction.type === 'credit'
                    ? 'This amount will be credited to your card after it is confirmed.'
                    : 'This amount is on hold until the merchant completes the payment.'
                }
              />
            )}
            <EmiConversionView transaction={transaction} emi={loaded.emi} navigation={navigation} />
            <RedeemRewardsView transaction={transaction} onPress={() => setSheet('repay')} />
            <RefundView
              refund={loaded.refund}
              transfer={loaded.transfer}
              isLoading={accounts === 'loading'}
              onTransfer={chooseAccount}
            />
            {originalTxnId && (
              <ActionRow
                icon="receipt"
                title="Original Transaction"
                onPress={() => navigation.replace('TransactionsDetails', { transactionId: originalTxnId })}
              />
            )}
            <BreakdownSheet details={loaded} isVisible={sheet === 'breakdown'} closeModal={closeSheet} />
            <RepaySheet
              amount={sheet === 'repay' ? (amount ?? null) : null}
              closeModal={closeSheet}
              onRedeem={redeem}
            />
            {loaded.refund?.transferAmount ? (
              <SelectRefundBankAccountModal
                navigation={navigation}
                isVisible={sheet === 'accounts'}
                accounts={accounts === 'loading' ? [] : accounts}
                transaction={{ ...transaction, transactionId: transaction.transactionId ?? transactionId }}
                refund={loaded.refund}
                closeModal={closeSheet}
                onEnd={show}
              />
            ) : null}
          </>
        )}
        {loaded && <MultiButtons showSupport={showSupport} onPress={askSupport} />}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Placeholder for the first load only. Later reloads keep the old content on the screen, because
 * `loaded` is already set. The label tells screen readers what the two empty blocks mean.
 */
const Loading = () => (
  <View role="status" aria-busy accessibilityLabel="Loading the transaction" style={styles.loading}>
    <Skeleton style={[styles.block, { height: 260 }]} />
    <Skeleton style={[styles.block, { height: 72 }]} />
  </View>
);

/**
 * `block` takes its corner radius from `PANEL_STYLE`, so the placeholders keep the shape of the
 * panels that replace them.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  loading: { gap: DIMENSIONS.SPACING.sm },
  block: { borderRadius: PANEL_STYLE.borderRadius },
});
