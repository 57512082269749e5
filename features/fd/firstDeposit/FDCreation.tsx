/*
 * Renders the page where an applicant pays for the first FD. One hook supplies the payment methods
 * and the loading functions, and another runs the payment and returns `isBusy` and `outcome`.
 * Without an outcome, the page shows the payment form, and with one it shows the result. The page
 * loads its data when it comes to the front, but not during a payment or while a result is shown.
 * If the route has no status, none of this mounts and the applicant is redirected.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { creditOffer, forgetDeposit } from '../../../shared/decision/offer/CreditOffer';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { DepositOutcomePage } from '../payment/DepositOutcomePage';
import { DepositQuestions } from '../payment/DepositQuestions';
import { EarlierPayment } from '../payment/EarlierPayment';
import { useDepositPayment } from '../payment/useDepositPayment';
import { CreateStatus } from './CreateStatus';
import { findFirstDeposit } from './findFirstDeposit';
import { useFirstDeposit } from './useFirstDeposit';

/**
 * Lets an applicant pay for the FD that will secure the card. The page has no back button, because the bank has already
 * registered the applicant as a card holder.
 */
function Payment() {
  const navigation = useNavigation();
  const params = useParams('FDCreation');
  // A missing offer and an offer without `fdAmount` both give null, which keeps the page in its
  // loading state until an amount arrives or the loading fails.
  const { fdAmount: amount = null, fdInterestRate, bankName } = creditOffer.useData(({ data }) => data) ?? {};
  const bankDetails = useSession((data) => data.fdBankDetails[0]);
  const [hasAgreed, setHasAgreed] = useState(false);
  // A ref, because the callback for `useFirstDeposit` is created before `payment` exists and must
  // read the current value when it's called.
  const isPaying = useRef(false);
  const { isBusy: isOpeningSummary, run } = useTask();

  const { methods, hasFailed, load, renewAmount } = useFirstDeposit(() => {
    // The error page must not open while the customer is paying.
    if (!isPaying.current) navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
  });
  const payment = useDepositPayment({
    kind: 'firstDeposit',
    amount,
    params,
    // Only an explicit `false` leads to the success page. If `isOldFlow` is undefined, the
    // function returns undefined, as it does for true.
    leadFrom: ({ isOldFlow, date }) =>
      isOldFlow === false ? () => navigation.navigate('FDCreationSuccess', { date }) : undefined,
    onOtherAmount: forgetDeposit,
    findElsewhere: findFirstDeposit,
  });
  const { isBusy, outcome, setOutcome } = payment;
  // Set during the render, so that `asksForMoney` already uses the new value. A result on the
  // screen also counts as paying. Otherwise, the page would reload behind it.
  isPaying.current = isBusy || outcome !== null;

  useFocusEffect(() => {
    analytics.event('Page_FDCreation', { status: params?.status });
    analytics.event('Onboarding_Status', { page: 'FDCreation' });
  });
  const asksForMoney = useIsFocused() && !isPaying.current;
  // Runs again when the customer returns to the page or dismisses a result, because `asksForMoney`
  // then changes from false to true.
  useEffect(() => {
    if (asksForMoney) load();
  }, [asksForMoney]);
  useOnForeground(() => {
    if (asksForMoney) renewAmount();
  });
  useFocusedTimeout(3000, () => navigation.navigate('StatusScreen'), outcome?.status === 'SUCCESS');

  const toSummary = () =>
    run(async () => {
      // A page that opens with a result hasn't loaded the offer, because the effect above skips
      // it. The amount is therefore loaded before the summary opens. The navigation is returned
      // instead of called, so that `run` can hold it back while another page is in front.
      if (amount === null) await load();
      return () => navigation.navigate('FDSummary', { failed: true });
    });
  return (
    <>
      {outcome ? (
        <DepositOutcomePage
          payment={{ ...payment, isBusy: isBusy || isOpeningSummary }}
          outcome={outcome}
          amount={amount}
          methods={methods}
          onUnknown={() => navigation.navigate('StatusScreen')}
          onPayAnew={payment.hasOpen ? () => setOutcome(null) : undefined}
          onRetry={toSummary}
        />
      ) : (
        <Screen
          navigation={navigation}
          onBackPress={() => true}
          isLoading={!hasFailed && (isBusy || !methods || amount === null)}
          isError={hasFailed}
          errorConfig={{
            errorTitle: 'We couldn’t load the payment page',
            errorDescription: 'If you have already paid, your money is safe.',
            onRetryPress: load,
          }}
          onErrorBackScreen="StatusScreen"
          statusBgColor={THEME.bg_primary_background}
          screenBgColor={THEME.bg_primary_background}
        >
          <CommonHeader
            text="Pay for your FD"
            showBack={false}
            backgroundColor={THEME.bg_primary_background}
          />
          <CreateStatus
            amount={amount}
            fdInterestRate={fdInterestRate ?? 6.5}
            bankName={bankName ?? 'ZOD Izid'}
            paymentMethods={methods ?? []}
            bankDetails={bankDetails}
            hasAgreed={hasAgreed}
            setHasAgreed={setHasAgreed}
            getPaymentOrderSdk={(method, isAccepted) => payment.choose({ method, isAccepted })}
          >
            {payment.hasOpen && <EarlierPayment onPress={payment.check} />}
          </CreateStatus>
        </Screen>
      )}
      <DepositQuestions payment={payment} />
    </>
  );
}

/**
 * The status is checked outside `Payment`, so that its hooks don't load anything or report a page
 * view before a redirect.
 */
const FDCreation = forApplicants(function FDCreationPage() {
  const status = useParams('FDCreation')?.status;
  // Without a status, for example after a tap on a push notification, the router (`StatusScreen`) chooses the right
  // page.
  return status ? <Payment /> : <Redirect backTo="StatusScreen" />;
});
export default FDCreation;
