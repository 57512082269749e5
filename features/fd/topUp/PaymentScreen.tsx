/*
 * Takes the customer through the payment of a top-up. As long as `useDepositPayment` has no
 * outcome, the page offers the payment methods; once there is one, the outcome page takes over.
 * Setting the outcome to null leads back to the methods with the same amount, which is why that is
 * possible only if an amount is known. `DepositQuestions` stays mounted next to both views, so its
 * questions can appear over either.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { balances } from '../../../shared/cardBill/balances';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { DepositOutcomePage } from '../payment/DepositOutcomePage';
import { DepositQuestions } from '../payment/DepositQuestions';
import { EarlierPayment } from '../payment/EarlierPayment';
import { readPaymentMethods } from '../payment/orders';
import { outcomeOf } from '../payment/outcomes';
import { useDepositPayment } from '../payment/useDepositPayment';
import { TopUpCreateStatus } from './TopUpCreateStatus';
import { toProfile } from './toProfile';
import { findTopUp } from './topUpStatus';

export default function PaymentScreen() {
  const navigation = useNavigation();
  const params = useParams('PaymentScreen');
  // Without parameters, the status is "CREATE" and the amount is missing, so the focus effect
  // below sends the customer to the page with the amounts.
  const { status = 'CREATE', newFDAmount, calledFrom, isRefunded } = params ?? {};
  const amount = newFDAmount ?? null;
  // Undefined until the methods have loaded. An empty list counts as loaded, because an empty
  // array is truthy.
  const [methods, setMethods] = useState<string[]>();
  const [hasFailed, setHasFailed] = useState(false);

  // Replaces this page instead of opening another on top, so going back doesn't return to a
  // payment without an amount.
  const toAmounts = () => navigation.replace('SelectFDScreen');
  const payment = useDepositPayment({
    kind: 'topUp',
    amount,
    params,
    findElsewhere: () => findTopUp(amount),
  });
  const { isBusy, outcome, setOutcome } = payment;

  async function getPaymentMethods(): Promise<void> {
    // A retry must clear the failure first, because the loading state is shown only while
    // `hasFailed` is false.
    setHasFailed(false);
    try {
      setMethods(await readPaymentMethods());
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in getting fd payment methods, ${error}`);
      setHasFailed(true);
    }
  }
  // Runs on focus. An amount is required only for "CREATE"; with any other status the page is
  // about an existing payment and stays open without one. Methods that have loaded are kept,
  // whereas a failed load leaves them undefined, so the next focus tries again.
  useFocusEffect(() => {
    analytics.event('Page_FDCreation', { status, flow: 'fd_topup' });
    if (status === 'CREATE' && amount === null) toAmounts();
    else if (!methods) getPaymentMethods();
  });

  // Navigates before it waits for the balances, so a slow or failed request doesn't hold the
  // customer here. A failure only shows a toast.
  async function goHome(): Promise<void> {
    navigation.navigate('HomeScreen');
    await balances.ensureData().catch((error) => {
      showErrorToast(error, {}, 'Failed to fetch updated credit limit. Please restart the app!', 'long');
    });
  }
  // A successful payment leads home by itself after 3000 ms, that is 3 seconds. The back button
  // does the same at once.
  useFocusedTimeout(3000, goHome, outcome?.status === 'SUCCESS');

  // The outcome is checked before `calledFrom`, since a finished or undecided payment must not
  // lead back to the amounts. After a failed payment or without an outcome, `goBack` is used only
  // if the customer came from `SelectFDScreen`; otherwise that page replaces this one.
  function backAction(): true {
    // While the result of the FD payment is unknown, the back button opens the profile instead of the page with the
    // top-up amounts.
    if (outcome?.status === 'SUCCESS') goHome();
    else if (outcome && outcomeOf(outcome.status).isGood === null) toProfile(navigation);
    else if (calledFrom === 'SelectFDScreen') navigation.goBack();
    else toAmounts();
    // The return type `true` makes each path report the back press as handled, so the default
    // action doesn't run as well.
    return true;
  }
  // Without an amount, `onPayAnew` is undefined and a retry opens the page with the amounts. With
  // an amount of 5000, for example, both clear the outcome and the customer can pay the 5000
  // again.
  return (
    <>
      {outcome ? (
        <DepositOutcomePage
          payment={payment}
          outcome={outcome}
          methods={methods}
          onBack={backAction}
          onUnknown={() => navigation.replace('LimitIncreaseLandingPage')}
          onPayAnew={amount === null ? undefined : () => setOutcome(null)}
          onRetry={() => (amount === null ? toAmounts() : setOutcome(null))}
        />
      ) : (
        <Screen
          navigation={navigation}
          onBackPress={backAction}
          isLoading={!hasFailed && (isBusy || !methods)}
          isError={hasFailed}
          errorConfig={{
            errorTitle: 'We couldn’t load the payment page',
            errorDescription: 'If you have already paid, your money is safe.',
            onRetryPress: getPaymentMethods,
          }}
          statusBgColor={THEME.bg_primary_background}
          screenBgColor={THEME.bg_primary_background}
        >
          <CommonHeader
            text="Complete Payment"
            backgroundColor={THEME.bg_primary_background}
            onBackPress={backAction}
          />
          <TopUpCreateStatus
            updatedCreditLimit={amount}
            isRefunded={isRefunded === true}
            paymentMethods={methods ?? []}
            getPaymentOrderSdk={(method) => payment.choose({ method })}
          >
            {payment.hasOpen && <EarlierPayment onPress={payment.check} />}
          </TopUpCreateStatus>
        </Screen>
      )}
      <DepositQuestions payment={payment} />
    </>
  );
}
