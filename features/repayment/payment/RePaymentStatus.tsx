/*
 * Shows the result of a repayment that has just ended, taken from the navigation params, and
 * offers the next steps that suit it. A paid result logs the success, loads the balance EMI plan,
 * shows the EMI banner and starts a timer for the promotion drawer. The other results do none of
 * this. Going back also depends on the result, through `leave`, which serves both the back press
 * and "Try again".
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { BalanceEmiBanner } from '../../../shared/emi/bill/BalanceEmiBanner';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import type { Repayment } from '../../../shared/repayment/payment/JusPayHelper';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { AroundYouModal } from './AroundYouModal';
import { MultiButtons } from './MultiButtons';
import { PaymentOutcome } from './PaymentOutcome';

const pageName = 'RePaymentStatus';
/**
 * Delay before a sheet about offers of nearby stores opens, in milliseconds. The customer can read the payment result
 * first.
 */
const PROMOTION_DELAY_MS = 1500;

/**
 * Page that opens when the backend has confirmed the result of a repayment. Shows whether the repayment was successful.
 */
export default function RePaymentStatus() {
  // Without a result there is nothing to show, so the customer goes to the page for choosing an
  // amount. The check sits outside `Outcome` so that its hooks always have an element.
  const element = useParams('RePaymentStatus')?.element;
  return element ? <Outcome element={element} /> : <Redirect to="ConfirmAmount" />;
}

function Outcome({ element }: { element: Repayment }) {
  const navigation = useNavigation();
  const { state, amount, currency, paymentMode } = element;
  const isPaid = state === 'success';
  const [showAroundYouModal, setShowAroundYouModal] = useState(false);
  useFocusEffect(() => analytics.event('Page_RePaymentStatus'));
  // Depends on the single values and not on `element`, so a new object with the same values
  // doesn't log the success a second time or restart the timer.
  useEffect(() => {
    if (!isPaid) return;
    analytics.event('Value_RepaymentSuccess', { amount, currency, paymentMode });
    balanceEmiPlan.fetchIfNeeded();
    const timer = setTimeout(() => setShowAroundYouModal(true), PROMOTION_DELAY_MS);
    // Stops the timer if the page is unmounted within the 1.5 seconds, so the drawer isn't opened
    // for a page that is gone.
    return () => clearTimeout(timer);
  }, [isPaid, amount, currency, paymentMode]);

  // After a successful payment, opens the home page instead of the previous page, where the customer could pay again.
  const leave = () => {
    if (isPaid) navigation.navigate('HomeScreen');
    else navigation.goBack();
    // In React Native, a back handler that returns true has handled the press. Otherwise the
    // default back action would follow and undo the choice made above.
    return true;
  };

  // "Try again" appears only for a failed or aborted payment. `leave` then goes back to the
  // previous page. A pending payment gets no such button, because paying again could pay twice.
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      footer={
        <MultiButtons
          navigation={navigation}
          showDone
          onRetry={isPaid || state === 'pending' ? undefined : leave}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <PaymentOutcome payment={element} />
        {isPaid && (
          <BalanceEmiBanner
            navigation={navigation}
            pageName={pageName}
            action="PayInInstallment"
            onPress={() => analytics.event('Action_CAConvertBalEmi')}
          />
        )}
        <BalanceEmiDrawer navigation={navigation} />
      </ScrollView>
      <AroundYouModal
        navigation={navigation}
        showAroundYouModal={showAroundYouModal}
        setShowAroundYouModal={setShowAroundYouModal}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xl,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
