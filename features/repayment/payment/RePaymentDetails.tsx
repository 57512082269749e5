/*
 * Shows an earlier payment from the navigation params and lets the customer ask the backend for
 * its current status. The item gives the starting state; after that, the state changes through a
 * press on "Check status" or through a result reported by `pendingRepayments`. A final result also
 * updates that shared list, and a changed one refetches the bill. If the check fails, the state on
 * the page stays as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import type { ListedRepayment } from '../../../shared/cardBill/billSummary';
import { refetchBill } from '../../../shared/cardBill/refetchBill';
import { askPaymentState } from '../../../shared/repayment/payment/askPaymentState';
import { outcomeTexts } from '../../../shared/repayment/payment/outcomeTexts';
import { callOnPaid, pendingRepayments } from '../../../shared/repayment/payment/pendingRepayments';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { MultiButtons } from './MultiButtons';
import { PaymentOutcome } from './PaymentOutcome';

/** Shows an earlier payment, with a button to refetch its status. */
export default function RePaymentDetails() {
  // The page can be opened without params. It then redirects, because there is no payment to show
  // or check.
  const item = useParams('RePaymentDetails')?.element?.item;
  return item ? <EarlierPayment item={item} /> : <Redirect to="ConfirmAmount" />;
}

function EarlierPayment({ item }: { item: ListedRepayment }) {
  const navigation = useNavigation();
  const [state, setState] = useState(item.state);
  const { isBusy, run } = useTask();
  useFocusEffect(() => analytics.event('Page_RePaymentDetails'));
  // The same payment can get its result elsewhere while this page is open. Matching on the
  // transaction token keeps results of other payments from changing this page.
  pendingRepayments.useResult(
    ({ id }) => id === item.transactionToken,
    ({ payment }) => setState(payment.state),
  );

  const checkPaymentStatus = () =>
    run(async () => {
      try {
        const now = await askPaymentState(item);
        setState(now);
        // Only success and failure end the wait for a result. A payment that is still pending
        // stays in the list, so a later result can still reach it.
        if (now === 'success' || now === 'failed')
          pendingRepayments.drop(item.transactionToken, now === 'success');
        // Runs whatever the page that started the payment wanted done once it is paid. This page
        // knows only the token, not the callback.
        if (now === 'success') callOnPaid(item.transactionToken);
        // Refetches the bill after a status change, because other pages still show the bill without this payment.
        if (now !== state) refetchBill();
        // A failed or aborted payment gets no toast, because the page itself now shows that
        // result. For a pending one the page may look unchanged, so the toast shows that the check
        // did run.
        if (now === 'success' || now === 'pending') toast.show(outcomeTexts[now], 'long');
      } catch (error) {
        // An HTTP status means that the server answered, even if with an error. Without one, the
        // request or the code around it failed, and that is logged unless the session has merely
        // expired.
        const hasAnswer = httpStatusOf(error) !== undefined;
        if (!hasAnswer && !isSessionExpired(error))
          sendErrorToFirebase(`Error in checkPaymentStatus in  RePayment CardFlip ${error}`);
        // Fallback text for the toast. For example, a 500 for a failed payment gives "Please try
        // after some time", but for a pending payment the entry for 500 below gives the pending
        // text instead.
        const otherwise = hasAnswer ? 'Please try after some time' : 'Error in Service';
        // Shows the error only in a toast. The last known status stays on the page.
        showErrorToast(error, state === 'pending' ? { 500: outcomeTexts.pending } : {}, otherwise, 'long');
      }
    });

  return (
    <RepaymentPage
      title="Payment"
      footer={
        <>
          <VynButton
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            text="Check status"
            onPress={checkPaymentStatus}
          />
          <MultiButtons navigation={navigation} />
        </>
      }
    >
      <View style={styles.middle}>
        <PaymentOutcome payment={{ state, amount: item.amount }} />
      </View>
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
});
