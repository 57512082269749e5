/*
 * Follows one rent payment until its outcome is known. The route gives the order number,
 * `useRentStatus` fetches the payment, and `stateOf` turns its stage and status into the state
 * that decides the footer button and the way back. The texts and the mark come from `lookOf`, so
 * they match the rows of the history. Pulling down, "Check status" and the retry all call the same
 * `ask`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { orderStates } from '../../../shared/orders/orderStates';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { logRentPage } from '../logRent';
import { RentPage } from '../RentPage';
import { StepButton } from '../StepButton';
import { downloadReceipt } from './downloadReceipt';
import { lookOf, type RentPayment, stateOf } from './RentPayment';
import { useRentStatus } from './useRentStatus';

/**
 * Serves as the key of the route parameters and as the page name in the logs.
 */
const pageName = 'RentPaymentStatusScreen';
/** Delay before the customer is asked to rate the app, in milliseconds. */
const RATING_DELAY_MS = 5000;

/** Shows the status of a rent payment, after the payment or from the history. */
export default function RentPaymentStatusScreen() {
  const opened = useParams(pageName);
  // The key remounts `Status` for another order, so the rating flag and the receipt task of the
  // previous order aren't carried over. Without an order number there is nothing to ask for, so
  // the customer goes to the history.
  return opened?.orderId ? <Status key={opened.orderId} {...opened} /> : <Redirect to="RentHistory" />;
}

/**
 * Separate from the screen, because its hooks need an order number and can't be called
 * conditionally. `calledFrom` affects only the way back.
 */
function Status({ orderId, calledFrom }: NonNullable<Routes['RentPaymentStatusScreen']>) {
  const navigation = useNavigation();
  // Keeps the state of the download apart from `isBusy` of the status request, so each button
  // shows its own progress.
  const receipt = useTask();
  const { payment, isBusy, hasFailed, ask } = useRentStatus(orderId);
  const [isRated, setIsRated] = useState(false);
  useEffect(() => logRentPage(pageName), []);
  useFocusedTimeout(
    RATING_DELAY_MS,
    () => {
      // Set before the rating is requested. `!isRated` is then false, which switches the timeout
      // off for as long as this order stays mounted.
      setIsRated(true);
      EventLogger.handleRating(false, pageName);
    },
    !isRated,
  );

  // 'UNKNOWN' stands in until a payment has arrived, so that the lookup below has an entry both
  // while loading and after a failure.
  const state = payment ? stateOf(payment) : 'UNKNOWN';
  const { means, tone } = orderStates[state];
  // A failed payment that was opened from `RentAmountConfirmation`, for example, leads to the
  // dashboard, but the same payment opened from the history leads back to the history.
  const back = () => {
    if (calledFrom === 'RentHistory') navigation.navigate('RentHistory');
    else if (means !== 'open') navigation.navigate('RentDashboard');
    // Opens the history instead of the previous page, where the customer could pay a pending rent a second time.
    else navigation.replace('RentHistory');
  };
  // Only a rent that has reached the landlord has a receipt button. "Check status" needs an open
  // tone and a first answer or failure, so it doesn't appear beside the loader. In the body, a
  // payment takes precedence over `hasFailed`: its details stay visible together with the error,
  // and the full-page warning is left for the case where nothing is known.
  return (
    <RentPage
      title="Payment Status"
      backTo={back}
      onRefresh={ask}
      footer={
        state === 'ORDER_SUCCESS' ? (
          <StepButton
            text="Download Receipt"
            isBusy={receipt.isBusy}
            onPress={() => receipt.run(() => downloadReceipt(orderId))}
          />
        ) : (
          (payment || hasFailed) &&
          tone === 'open' && <StepButton text="Check status" isBusy={isBusy} onPress={ask} />
        )
      }
    >
      {payment ? (
        <QueryContent what="this payment" hasFailed={hasFailed} onRetry={ask} placeholder={null}>
          <Payment {...payment} />
        </QueryContent>
      ) : hasFailed ? (
        <Message
          picture={<StatusMark isGood={null} />}
          title="Payment status not available"
          paragraphs={['We couldn’t check this payment. If you have already paid, please don’t pay again.']}
        />
      ) : (
        <Checking />
      )}
    </RentPage>
  );
}

/**
 * Shown until the first request has brought a payment or failed.
 */
const Checking = () => (
  <View style={styles.checking}>
    <LoaderAnimation height={96} width={96} />
    <AnnouncedText color={THEME.text_body_main}>Checking your payment …</AnnouncedText>
  </View>
);

/**
 * Amounts are compared with undefined, so a fee of 0 still gets its line, while a missing one is
 * left out. The time loses its leading bar: "| 5 March, 3:07 PM" becomes "5 March, 3:07 PM".
 */
const Payment = (payment: RentPayment) => {
  const { totalAmount, rentAmount, fee, recipientName, paidTime, orderNo } = payment;
  const { title, paragraphs, isGood } = lookOf(payment);
  return (
    <View style={styles.payment}>
      <Message
        picture={<StatusMark isGood={isGood} />}
        title={title}
        subject={totalAmount !== undefined && <MoneyComp amount={totalAmount} size="xxl" />}
        paragraphs={paragraphs}
      />
      <View style={styles.card}>
        <Line label="Landlord" text={recipientName || 'Your landlord'} />
        {rentAmount !== undefined && <Line label="Rent" amount={rentAmount} />}
        {fee !== undefined && <Line label="Fee and GST" amount={fee} />}
        {paidTime !== '' && <Line label="Paid" text={paidTime.replace('| ', '')} />}
        <Line label="Order number" text={orderNo} />
      </View>
    </View>
  );
};

/**
 * Shows `amount` if it is given, even 0, and `text` otherwise.
 */
const Line = ({ label, text, amount }: { label: string; text?: string; amount?: number }) => (
  <View style={styles.line}>
    <VynText size="xxs" color={THEME.text_gray}>
      {label}
    </VynText>
    {amount === undefined ? (
      <VynText textAlign="right" fontStyle="medium" style={styles.text}>
        {text}
      </VynText>
    ) : (
      <MoneyComp amount={amount} size="xs" fontStyle="medium" />
    )}
  </View>
);

/**
 * `checking` can fill the page with `flex: 1` because `RentPage` lets its content grow to the full
 * height.
 */
const styles = StyleSheet.create({
  checking: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
  payment: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.l },
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1, minWidth: 0 },
});
