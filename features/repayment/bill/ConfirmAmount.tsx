/*
 * Shows the amounts that the customer can pay towards the card bill and starts the payment of the
 * selected or typed one. `useBillToPay` supplies the bill, `billAmountsOf` turns it into options,
 * and the option found for `chosenId` sets the amount in the footer. Both the footer and the sheet
 * for custom amounts end in `payAmount`, which hands the amount and the bill to `pay` and opens
 * the status page when the payment has ended. While the bill is being refetched there are no
 * options, so nothing can be selected until the new answer is in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { showToast } from '../../../core/logging/showToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { billSummary } from '../../../shared/cardBill/billSummary';
import { isOverdue } from '../../../shared/cardBill/lastBill';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { BalanceEmiBanner } from '../../../shared/emi/bill/BalanceEmiBanner';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { refreshAutoPay } from '../../../shared/repayment/autoPay/openAutoPay';
import { dueText } from '../../../shared/repayment/bill/dueText';
import { OwnBill } from '../../../shared/repayment/bill/OwnBill';
import { OpenPayments } from '../../../shared/repayment/payment/OpenPayments';
import { useOpenPayments } from '../../../shared/repayment/payment/useOpenPayments';
import { usePaying } from '../../../shared/repayment/payment/usePaying';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { OutstandingSummary } from '../outstanding/OutstandingSummary';
import { AmountOption } from '../payment/AmountOption';
import { CustomAmountSheet } from '../payment/CustomAmountSheet';
import { LoadingAmounts } from '../payment/LoadingAmounts';
import { PayBar } from '../payment/PayBar';
import { PTPContainer } from '../promise/PTPContainer';
import { type BillAmount, billAmountsOf } from './billAmounts';
import { MoreWaysToPay } from './MoreWaysToPay';
import { useBillToPay } from './useBillToPay';

const title = 'Pay your bill';
const pageName = 'ConfirmAmount';
const { QUORVEL_BILL_PAYMENT, BALANCE_EMI_FLOW } = amplitudeEvents;

/**
 * Colour and analytics name of each amount: the minimum amount due ("MAD"), the total or remaining amount due ("RAD"),
 * and the current outstanding ("CO").
 */
const looks = {
  MAD: { color: THEME.state_success, paymentType: 'MAD' },
  RAD: { color: THEME.bg_button, paymentType: 'TAD' },
  CO: { color: THEME.tabs_top_primary, paymentType: 'Current_Outstanding' },
} as const;

/**
 * Serves analytics alone: the plan isn't returned. A failed request counts as no plan, so it
 * neither logs an event nor leaves an unhandled rejection, and callers needn't wait for it.
 */
async function readEmiPlan(): Promise<void> {
  const plan = await balanceEmiPlan.fetch().catch(() => undefined);
  if (plan?.eligible)
    amplitudeLogEvent(BALANCE_EMI_FLOW, { screen_name: pageName, status: 'ELIGIBLE_FOR_BALANCE_EMI' });
}

/** Lets the customer choose an amount and pay the card's bill. */
const ConfirmAmount = () => (
  <OwnBill title={title}>
    <BillPayment />
  </OwnBill>
);
export default ConfirmAmount;

/**
 * Separate from `ConfirmAmount` so that these hooks, including the request for the bill, run only
 * once `OwnBill` renders its children.
 */
function BillPayment() {
  const navigation = useNavigation();
  // With this parameter the page offers just the minimum amount due and hides the custom amount.
  // Missing parameters count as false.
  const isMinimumOnly = useParams('ConfirmAmount')?.repaymentFlow === true;
  const { question, pay } = usePaying(navigation);
  const { bill, isKnown, hasFailed, hasFetched, readBill } = useBillToPay(navigation);
  const amounts = bill && isKnown ? billAmountsOf(bill, isMinimumOnly) : [];
  const openPayments = useOpenPayments();
  // An empty list of open payments may also mean that the summary hasn't loaded or has failed. A
  // default amount therefore needs this flag as well as the empty list.
  const areOpenKnown = billSummary.useData((state) => !!state.data && !state.isLoading && !state.hasFailed);
  // Undefined means that the customer hasn't chosen yet, so the default applies. Null means that
  // they have cleared the selection, so the default must not come back.
  const [chosenId, setChosenId] = useState<BillAmount['id'] | null>();
  const [showsExtra, setShowsExtra] = useState(false);
  const [isTyping, setIsTyping] = useState(false);

  useFocusEffect(() => {
    analytics.event('Page_ConfirmAmount', { bankCode: GLOBAL_DATA.bankCode });
    refreshAutoPay();
    if (hasFeature('EMI')) readEmiPlan();
  });

  // The current outstanding can be above 0 without a bill. With ₹ 0 remaining and ₹ 13,000
  // outstanding, "CO" is the only amount and this is false.
  const owesBill = amounts.some(({ id }) => id !== 'CO');
  // An extra amount waits for the button below as long as a bill is due. Without a due bill it is
  // shown at once, because the list would otherwise be empty.
  const shown = amounts.filter(({ isExtra }) => !isExtra || showsExtra || !owesBill);
  // Selects no amount by default if there is no bill or the bill may already be paid. Otherwise the customer could pay
  // by mistake or twice.
  const isSure = owesBill && !hasFailed && areOpenKnown && openPayments.length === 0;
  // Prefers the full remaining amount. The fallback matters if only the minimum is offered, where
  // "RAD" is missing.
  const usual = isSure ? (shown.find(({ id }) => id === 'RAD') ?? shown[0]) : undefined;
  // Stores the id and looks up the amount each time, so a refetched bill changes the amount to
  // pay: after a payment of ₹ 625.00, "RAD" stands for ₹ 11,875.50 instead of ₹ 12,500.50. An id
  // that is no longer offered selects nothing.
  const chosen = chosenId === undefined ? usual : shown.find(({ id }) => id === chosenId);

  const choose = ({ id, amount }: BillAmount) => {
    // Compares with `chosen` rather than `chosenId`, so that a press on the default amount clears
    // it too, although `chosenId` is still undefined then.
    setChosenId(chosen?.id === id ? null : id);
    // `chosen` still has the value from before the press, so this is the case of a cleared
    // selection, which isn't logged.
    if (chosen?.id === id) return;
    analytics.event(`Action_${id}`, { amount });
    amplitudeLogEvent(QUORVEL_BILL_PAYMENT, { Payment_Type: looks[id].paymentType });
  };
  // Takes a number from the listed amounts and text from the custom amount sheet. A failed payment
  // keeps the selection, so the customer can try again, but it opens the status page like a
  // successful one.
  const payAmount = async (amount: number | string) => {
    const end = await pay({ amount, bill });
    // Clears the selected amount after a payment, so that the customer doesn't pay it again by mistake.
    if (end === 'open' || (end && end.payment.state !== 'failed')) setChosenId(undefined);
    // Without a known end there is nothing to show on the status page. The focus is checked
    // because the customer may have left during the payment, and navigating would pull them away
    // from their new page.
    if (!end || end === 'open' || !navigation.isFocused()) return;
    // Refetches the customer's UPI data, because a payment by UPI may have changed it.
    useUpiManagement.getState().fetchLatestUpiState();
    navigation.navigate('RePaymentStatus', { element: end.payment });
  };
  const payChosen = () => {
    // Covers a cleared selection, a missing default and a bill that is still loading. In these
    // cases the footer gets the amount 0.
    if (!chosen) return showToast('Please select an option to continue');
    analytics.event('Action_ConfirmAmountPay', { amount: chosen.amount });
    payAmount(chosen.amount);
  };

  return (
    <RepaymentPage title={title} footer={<PayBar amount={chosen?.amount ?? 0} onPay={payChosen} />}>
      <OpenPayments payments={openPayments} navigation={navigation} />
      <QueryContent
        what="your bill"
        hasFailed={hasFailed}
        onRetry={readBill}
        placeholder={<LoadingAmounts />}
      >
        {bill && isKnown && (
          <View accessibilityRole="radiogroup" style={styles.amounts}>
            <VynText size="xs" color={THEME.text_body_main} textAlign="left">
              {owesBill ? dueText(bill.billedSummary ?? {}) : 'You have no bill to pay now.'}
            </VynText>
            {shown.map((each) => (
              <AmountOption
                key={each.id}
                title={each.title}
                amount={each.amount}
                color={looks[each.id].color}
                isChosen={each.id === chosen?.id}
                onPress={() => choose(each)}
              />
            ))}
            {shown.length < amounts.length && (
              <UnderlineButton
                text="Show my current outstanding"
                onPress={() => {
                  // The two logs know this page by different names, "BillPaymentScreen" and
                  // "ConfirmAmount", but share the action name.
                  const action = 'PressDropDown';
                  EventLogger.actionEvent({ pageName: 'BillPaymentScreen', action });
                  amplitudeLogEvent(QUORVEL_BILL_PAYMENT, { screen_name: pageName, action_name: action });
                  // Isn't reset while the page exists. The button disappears because `shown` then
                  // contains all amounts.
                  setShowsExtra(true);
                }}
              />
            )}
            {!isMinimumOnly && (
              <AmountOption
                title={'Pay Custom\nAmount'}
                color={THEME.bg_button_gray}
                isChosen={false}
                onPress={() => {
                  // Leaves the selected amount as it is, because the typed amount goes straight to
                  // `payAmount`.
                  analytics.event('Action_ShowPayCustom');
                  setIsTyping(true);
                }}
              />
            )}
          </View>
        )}
      </QueryContent>
      {/* These rows appear after the amounts, which would otherwise push them down while the customer taps a row. */}
      {hasFetched && (
        <>
          <MoreWaysToPay navigation={navigation} pageName={pageName} bill={bill?.billedSummary} />
          {isOverdue(bill) && <PTPContainer nextBillDay={bill?.billedSummary?.nxtbillDate} />}
          <BalanceEmiBanner
            navigation={navigation}
            pageName={pageName}
            action="PayInInstallment"
            onPress={() => analytics.event('Action_CAConvertBalEmi')}
          />
          <OutstandingSummary cardHolderStatus={bill?.cardHolderStatus?.status} />
        </>
      )}
      <BalanceEmiDrawer navigation={navigation} />
      <CustomAmountSheet
        isVisible={isTyping}
        closeModal={() => setIsTyping(false)}
        onPress={(amount) => analytics.event('Action_ConfirmAmountPayCustom', { amount })}
        onPay={payAmount}
      />
      <PayAgainDialog question={question} />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  amounts: { gap: DIMENSIONS.SPACING.sm },
});
