/*
 * Shows the state of the down payment for an EMI plan, takes the payment and starts the conversion
 * that follows it. The route parameters give the plan and the first known status;
 * useAwaitedPayment then supplies the current state and the amount due. The outcome of a payment
 * made here is kept apart in isDeclined and combined with that state to pick the text, the picture
 * and the button. Once the payment is in, a refused conversion can be repeated without another
 * payment.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { showConversion } from '../../../shared/emi/conversion/showConversion';
import { convertOncePaid, convertPaidPlan, usePaidPlan } from '../../../shared/emi/conversion/usePaidPlan';
import { downPaymentStates, paymentStateView } from '../../../shared/emi/downPayment/paymentStateView';
import { EmiIllustration } from '../../../shared/emi/EmiIllustration';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { OpenPayments } from '../../../shared/repayment/payment/OpenPayments';
import { useOpenPayments } from '../../../shared/repayment/payment/useOpenPayments';
import { usePaying } from '../../../shared/repayment/payment/usePaying';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Message } from '../../../ui/Message';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { awaitedPlanOf } from './awaitedPlan';
import { type AwaitedInformation, useAwaitedPayment } from './useAwaitedPayment';

/** Lets the customer make the down payment for an EMI plan that they have chosen for a bill or a purchase. */
export default function PaymentConfirmation() {
  const information = useParams('PaymentConfirmation')?.paymentInformation;
  if (!information) return <Redirect to="ConfirmAmount" />;
  // The key resets the page if it is opened again with a newer payment status.
  return <AwaitedPayment key={`${information.paymentStatus} ${information.madAmount}`} {...information} />;
}

/**
 * Runs all its hooks before the early return for ended offers, because React needs the same hooks
 * in the same order on every render.
 */
function AwaitedPayment(information: AwaitedInformation) {
  const { paymentStatus, requestData, madAmount, downPaymentType } = information;
  const navigation = useNavigation();
  const { stage, question, pay } = usePaying(navigation);
  // Undefined if requestData has no usable amount or tenure. The page then says that the offer has
  // ended.
  const plan = awaitedPlanOf(requestData);
  // A plan without a txnId belongs to the bill. This decides the wording below and what
  // showConversion is told when the conversion ends.
  const isBill = plan?.txnId === undefined;
  const conversion = usePaidPlan(navigation, plan, (end) =>
    showConversion(navigation, end, { isBalance: isBill, redirectToMyEmi: true }),
  );
  const openPayments = useOpenPayments();
  const isOpen = openPayments.length > 0;
  const isPaying = stage !== null;
  // Tells useAwaitedPayment what only this page knows: whether a conversion or a payment is
  // running and whether earlier payments are still open.
  const known = { transactionId: plan?.txnId, conversion, isPaying, isOpen };
  const { state, status, due, isLoading, refetch } = useAwaitedPayment(information, known);
  /** True if the last payment failed, on this page or on the previous page. Undefined if there was no payment. */
  const [isDeclined, setIsDeclined] = useState<boolean | undefined>(
    paymentStatus === downPaymentStates.failed || undefined,
  );

  // Leaves in an effect, because navigating while rendering would change other components in the
  // middle of a render.
  useEffect(() => {
    if (state === 'over') navigation.leave();
  }, [state, navigation]);

  // Prefers the amount due that was loaded. If that is missing or zero, the amount from the
  // previous page counts: without a loaded value, a madAmount of 1420 gives 1420. With neither,
  // the result is 0.
  const amount = due || madAmount || 0;
  const payDue = async () => {
    // Hides the result of the last payment while a new payment is running.
    setIsDeclined(false);
    // Hands the conversion to the payment as onPaid, so it is tied to the payment and not to a
    // later press on this page.
    const onPaid = plan && convertOncePaid(plan);
    const startFailure = { event: 'getRepaymentSdkParameters', pageName: 'PaymentConfirmation' };
    // There are three kinds of result. An empty one means that nothing was settled, so the state
    // is loaded again. With “open” the outcome is not known yet, and isDeclined stays false, which
    // shows the payment as pending. Otherwise the payment’s own state decides.
    const settled = await pay({ amount, cancelledText: 'Payment Cancelled', startFailure, onPaid });
    if (!settled) refetch();
    else if (settled !== 'open') setIsDeclined(settled.payment.state === 'failed');
  };

  // A confirmed payment beats everything else. Next comes the last attempt, and the loaded status
  // counts only if there was none. For example, a page opened with the failed status shows the
  // failure at once, changes to pending when the customer tries again, and shows success as soon
  // as the state is “paid”.
  function shownStatus(): number {
    if (state === 'paid') return downPaymentStates.success;
    if (isDeclined === undefined) return status ?? downPaymentStates.pending;
    return isDeclined ? downPaymentStates.failed : downPaymentStates.pending;
  }
  const view = paymentStateView(shownStatus());
  // Covers three cases: a status that has no view, request data without a readable plan, and a
  // bill that is already paid. Only the last one may tell the customer that the bill is paid.
  if (!view || !plan || state === 'billPaid')
    return (
      <RepaymentPage
        title="Your EMI plan"
        footer={<VynButton text="Go to Home" onPress={() => navigation.navigate('HomeScreen')} />}
      >
        <View style={styles.middle}>
          <Message
            picture={<EmiIllustration state="active" />}
            title="This EMI offer has ended"
            paragraphs={[
              state === 'billPaid'
                ? 'Your bill is paid.'
                : 'Your bill has not changed. You can see the amount due on Home.',
            ]}
          />
        </View>
      </RepaymentPage>
    );
  // Renames the plan’s amount, because two amounts are in use: emiAmount is what gets converted,
  // such as 20000, while amount is the down payment, such as 1130.
  const { tenure: tenureAmount, tenureUnit, amount: emiAmount } = plan;
  // In any other state the page shows no payment button and no status text, so it can’t ask for a
  // payment that may already have been made.
  const isKnown = state === 'due' || state === 'paid';
  // The down payment is in but the conversion was turned down. The footer then offers
  // convertPaidPlan instead of payDue, so that the customer doesn’t pay twice.
  const isRefused = conversion === 'refused';
  const subject = isBill ? 'bill' : 'purchase';
  return (
    <RepaymentPage
      title="Your EMI plan"
      footer={
        isRefused ? (
          <VynButton text="Convert to EMIs" onPress={() => convertPaidPlan(plan)} />
        ) : (
          isKnown &&
          view.showButton && (
            <VynButton
              type={isPaying || isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
              {...(isOpen && tinted)}
              text={view.buttonText ?? ''}
              onPress={payDue}
            />
          )
        )
      }
    >
      <OpenPayments payments={openPayments} navigation={navigation} />
      <QueryContent
        what="the status of your payment"
        hasFailed={state === 'unread'}
        isWholePage
        onRetry={refetch}
        placeholder={<Skeleton style={styles.loading} />}
      >
        {isKnown && (
          <View style={styles.middle}>
            {view.logo}
            {view.header && (
              <VynText size="xl" fontStyle="bold" accessibilityRole="header">
                {view.header}
              </VynText>
            )}
            <AnnouncedText color={THEME.text_body_main} style={styles.text}>
              {isOpen && view.showButton
                ? `We’ll convert your ${subject} to EMIs when the full amount has arrived.`
                : view.subHeader}
            </AnnouncedText>
            {isRefused ? (
              <AnnouncedText color={THEME.text_body_main} style={styles.text}>
                {`We haven’t converted your ${subject} to EMIs yet. Tap “Convert to EMIs”. If that fails, please try again after 24 hours.`}
              </AnnouncedText>
            ) : (
              view.mainContainer({ tenureAmount, tenureUnit, emiAmount, madAmount: amount, downPaymentType })
            )}
          </View>
        )}
      </QueryContent>
      <PayAgainDialog question={question} />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
  loading: { height: 360, borderRadius: PANEL_STYLE.borderRadius },
});
