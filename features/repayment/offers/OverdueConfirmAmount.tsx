import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { serverTime } from '../../../core/helpers/serverTime';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { BalanceEmiBanner } from '../../../shared/emi/bill/BalanceEmiBanner';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import { requestOf } from '../../../shared/emi/conversion/convertToInstalments';
import { showConversion } from '../../../shared/emi/conversion/showConversion';
import { convertOncePaid, usePaidPlan } from '../../../shared/emi/conversion/usePaidPlan';
import { downPaymentStates } from '../../../shared/emi/downPayment/paymentStateView';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { refreshAutoPay } from '../../../shared/repayment/autoPay/openAutoPay';
import { OpenPayments } from '../../../shared/repayment/payment/OpenPayments';
import {
  type ConfirmedPayment,
  pendingRepayments,
} from '../../../shared/repayment/payment/pendingRepayments';
import { useOpenPayments } from '../../../shared/repayment/payment/useOpenPayments';
import { usePaying } from '../../../shared/repayment/payment/usePaying';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Message } from '../../../ui/Message';
import { EmptyListIllustration } from '../../../ui/placeholders/EmptyListIllustration';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { MoreWaysToPay } from '../bill/MoreWaysToPay';
import { AmountOption } from '../payment/AmountOption';
import { CustomAmountSheet } from '../payment/CustomAmountSheet';
import { LoadingAmounts } from '../payment/LoadingAmounts';
import { PayBar } from '../payment/PayBar';
import { PayPartModal } from './PayPartModal';
import { pageAfter } from './paymentPages';
import { amountsOf, useOfferedAmounts } from './useOfferedAmounts';

const title = 'Pay towards your overdue bill';
const pageName = 'OverdueConfirmAmount';
type Params = NonNullable<Routes[typeof pageName]>;

/**
 * Types of repayment offers. If the customer leaves the page of one of these offers without paying, a dialog suggests a
 * smaller payment.
 */
const settlementPlan: readonly unknown[] = [
  'MULTISHOT_REPAYMENT_PLAN',
  'ONESHOT_REPAYMENT_PLAN',
  'NOIMPACT_REPAYMENT_PLAN',
  'SETTLEMENT',
];
const asksForPart = () => remoteConfigValues.overduePartialPaymentFlow === 'BackButtonFlow';

/** Page on which a customer with an overdue bill makes the payment for a repayment offer, such as a settlement. */
export default function OverdueConfirmAmount() {
  const params = useParams(pageName) ?? {};
  const asked = amountsOf(params);
  if (asked.length === 0) return <Redirect to="ConfirmAmount" />;
  // The key resets the state of the page if the page is opened again for another repayment offer.
  const key = [params.flowType, ...asked.map(({ amount }) => amount)].join(' ');
  return <OfferPayment key={key} params={params} />;
}

function OfferPayment({ params }: { params: Params }) {
  const navigation = useNavigation();
  const { flowType, payableRemainingAmount = 0, preConversionData, emiCalculatedData } = params;
  const { stage, question, pay } = usePaying(navigation);
  const { amounts, isLoading, hasFailed, read, bill, areInstalmentsNew } = useOfferedAmounts(params);
  const openPayments = useOpenPayments();
  const [chosenTitle, setChosenTitle] = useState<string>();
  // If the amounts couldn't be refetched, no amount is selected, because the customer may already have paid.
  const usual = hasFailed ? undefined : amounts[0];
  const chosen = chosenTitle === undefined ? usual : amounts.find(({ title }) => title === chosenTitle);
  const [isTyping, setIsTyping] = useState(false);
  const [showSettlementModal, setShowSettlementModal] = useState(false);
  const [hasAsked, setHasAsked] = useState(false);
  const [openedAt] = useState(serverTime);
  const log = (action: string) => EventLogger.actionEvent({ pageName, action, flowType });

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName, flowType });
    refreshAutoPay();
    if (hasFeature('EMI')) balanceEmiPlan.fetchIfNeeded();
  });

  const plan = preConversionData && emiCalculatedData && requestOf(preConversionData, emiCalculatedData);
  // Shows the result of the EMI conversion as soon as this page is in front.
  usePaidPlan(navigation, plan, (conversion) =>
    showConversion(navigation, conversion, { isBalance: true }, { isBillLate: true, skipsRating: true }),
  );

  const goOn = (settled: ConfirmedPayment, isPart = false) => {
    const { payment: element } = settled;
    const page = pageAfter(settled);
    EventLogger.actionEvent({ pageName, action: 'SuccessRedirection', redirectionValue: page });
    // Replaces this page, so that the customer can't return to it and pay again. `RePaymentStatus` opens on top
    // instead, because it handles the back button itself.
    navigation.whenFocused(() => {
      if (page === 'RePaymentStatus') navigation.navigate(page, { element });
      else navigation.replace(page, { element, isPart, preConversionData, emiCalculatedData });
    });
  };

  /** Opens the page of the EMI plan, which shows the plan's status until the bank has confirmed the payment. */
  const awaitPlan = () => {
    if (!plan) return;
    const paymentInformation = {
      paymentStatus: downPaymentStates.pending,
      requestData: plan,
      madAmount: params.amount,
      downPaymentType: params.downPaymentType,
      callBalanceEmiApi: true,
    };
    navigation.whenFocused(() => navigation.replace('PaymentConfirmation', { paymentInformation }));
  };
  const payAmount = async (amount: number | string, isPart = false) => {
    const onPaid = plan && convertOncePaid(plan);
    const settled = await pay({
      amount,
      repaymentType: RepaymentOfferState.type,
      // If the instalments are new, `pay` compares with all cached bills, because an old bill on this page must not stop
      // the payment. Otherwise, a lower bill means that the instalment was paid elsewhere. `lastBill` is the bill from
      // the home tab.
      bill: areInstalmentsNew ? undefined : (bill ?? lastBill.getData()),
      onPaid,
    });
    if (settled === 'open') awaitPlan();
    else if (settled) goOn(settled, isPart);
  };
  // Opens the next page after a payment that started on this page, even if the bank confirms the payment late.
  pendingRepayments.useResult(
    ({ since }) => since >= openedAt,
    (late) => {
      if (late.payment.state !== 'aborted') goOn(late);
    },
  );

  const handleBackButton = () => {
    if (!settlementPlan.includes(flowType) || !asksForPart() || hasAsked) return navigation.goBack();
    log('Action_Back_PayPartial');
    log('Paymentpage_modal_open');
    setHasAsked(true);
    setShowSettlementModal(true);
  };

  if (!isLoading && !stage && amounts.length === 0)
    return (
      <RepaymentPage
        title={title}
        footer={<VynButton text="Go to Home" onPress={() => navigation.navigate('HomeScreen')} />}
      >
        <View style={styles.middle}>
          <Message
            picture={<EmptyListIllustration size={180} />}
            title="There is nothing to pay here"
            paragraphs={['You can see what is due on Home.']}
          />
        </View>
      </RepaymentPage>
    );
  return (
    <RepaymentPage
      title={title}
      onBack={handleBackButton}
      footer={
        <PayBar
          amount={chosen?.amount ?? 0}
          onPay={() => chosen && payAmount(chosen.amount)}
          isPerhapsPaid={openPayments.length > 0}
        />
      }
    >
      <OpenPayments payments={openPayments} navigation={navigation} />
      <QueryContent
        what="your due amount"
        hasFailed={hasFailed}
        onRetry={read}
        placeholder={<LoadingAmounts />}
      >
        {amounts.length > 0 && (
          <View accessibilityRole="radiogroup" style={styles.amounts}>
            {amounts.map((option) => (
              <AmountOption
                key={option.title}
                {...option}
                isChosen={option.title === chosen?.title}
                onPress={() => {
                  log(option.eventKey);
                  setChosenTitle(option.title);
                }}
              />
            ))}
            {payableRemainingAmount > 0 && (
              <AmountOption
                title={'Pay Custom\nAmount'}
                color={THEME.bg_button_gray}
                isChosen={false}
                onPress={() => {
                  log('Custom_Amount_Clicked');
                  setIsTyping(true);
                }}
              />
            )}
          </View>
        )}
      </QueryContent>
      <MoreWaysToPay navigation={navigation} pageName={pageName} bill={bill?.billedSummary} />
      {flowType !== 'EMI' && (
        <BalanceEmiBanner navigation={navigation} pageName={pageName} action="PayInInstallment" />
      )}
      <BalanceEmiDrawer navigation={navigation} />
      <CustomAmountSheet
        isVisible={isTyping}
        closeModal={() => setIsTyping(false)}
        onPress={() => log('ClickedPayNow')}
        onPay={(amount) => payAmount(amount, hasAsked)}
      />
      <PayPartModal
        isVisible={showSettlementModal}
        closeModal={() => setShowSettlementModal(false)}
        onPayPart={() => {
          setShowSettlementModal(false);
          setIsTyping(true);
        }}
        onLeave={navigation.goBack}
      />
      <PayAgainDialog question={question} />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  amounts: { gap: DIMENSIONS.SPACING.sm },
  middle: { flex: 1, justifyContent: 'center' },
});
