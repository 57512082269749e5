import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { pause } from '../../../core/requests/timing';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { showConversion, tellConversion } from '../../../shared/emi/conversion/showConversion';
import { tellOpenConversion } from '../../../shared/emi/conversion/tellOpenConversion';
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
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type AwaitedPlan, awaitedPlanOf } from './awaitedPlan';
import { convertAfterPayment } from './convertAfterPayment';

const pageName = 'PaymentConfirmation';
/** After the first question; each later pause is longer. */
const PAUSE_MS = 2000;

type Information = NonNullable<Routes[typeof pageName]>['paymentInformation'];

/** How the payment stands. No answer doesn’t mean that it wasn’t made, so the backend is asked until there is one. */
async function askIntent(): ReturnType<typeof balanceEmiIntent.fetch> {
  for (let tries = 1; ; tries++) {
    const intent = await balanceEmiIntent.fetch().catch(() => undefined);
    if (intent !== undefined) return intent;
    await pause(PAUSE_MS * tries);
  }
}

/** The plan for the bill is chosen, and waits for its first payment. */
export default function PaymentConfirmation() {
  const information = useParams(pageName)?.paymentInformation;
  if (!information) return <Redirect to="ConfirmAmount" />;
  // A customer who comes by another way while the page is open brings newer word of the payment.
  return <AwaitedPayment key={`${information.paymentStatus} ${information.madAmount}`} {...information} />;
}

function AwaitedPayment({
  paymentStatus,
  requestData,
  madAmount,
  callBalanceEmiApi,
  downPaymentType,
}: Information) {
  const navigation = useNavigation();
  const { stage, question, pay } = usePaying(navigation);
  const [status, setStatus] = useState(paymentStatus);
  const { isBusy: isPaying, run } = useTask();
  const [due, setDue] = useState(madAmount);
  const plan = awaitedPlanOf(requestData);
  const openPayments = useOpenPayments();
  const isOpen = openPayments.length > 0;
  /** Also when no payment is open any more, until the backend has said what came of it. */
  const [mayBePaid, setMayBePaid] = useState(false);
  if (isOpen && !mayBePaid) setMayBePaid(true);

  const findOut = async () => {
    setMayBePaid(true);
    const intent = await askIntent();
    if (intent) setStatus(intent.status);
    setMayBePaid(false);
    return intent?.status === downPaymentStates.success;
  };
  /**
   * Without an amount there is nothing more to do here, unless the plan is paid for, or may be. Where it can't be read,
   * what is known stays.
   */
  const balanceEmiEligibleApi = async () => {
    const now = await balanceEmiPlan.refetch().catch((error) => {
      EventLogger.errorEvent({ pageName, methodName: 'balanceEmiEligibleApi', error });
      return undefined;
    });
    const amount = now?.downPaymentAmt;
    if (amount) setDue(amount);
    else if (now ? !isOpen && !(await findOut()) : due === undefined) navigation.leave();
  };
  /** The sum may have been paid elsewhere; once it is paid nothing is left to ask for. */
  const refetch = () => {
    if (status !== downPaymentStates.success) run(balanceEmiEligibleApi);
  };
  // A customer who opens the page may just have read the amount.
  const isRead = useRef(!callBalanceEmiApi && madAmount !== undefined);
  useFocusEffect(() => {
    if (!isRead.current) refetch();
    isRead.current = false;
  });
  useOnForeground(refetch);

  /** Also for a customer who has gone elsewhere: this is what the payment was for. */
  const convert = async (paidPlan: AwaitedPlan) => {
    const conversion = await convertAfterPayment(paidPlan);
    if (conversion.is === 'open') return tellOpenConversion(conversion);
    if (conversion.is === 'converted' && !navigation.isFocused()) tellConversion();
    return () => showConversion(navigation, conversion, { isBalance: true, redirectToMyEmi: true });
  };
  const goOn = (isPaid: boolean) => (isPaid && plan ? convert(plan) : balanceEmiEligibleApi());
  const payDue = () =>
    run(async () => {
      // What became of the last one doesn't stand above this one.
      setStatus(downPaymentStates.pending);
      const settled = await pay({ amount: due ?? 0, cancelledText: 'Payment Cancelled' });
      // Otherwise the bank hasn't decided yet.
      if (settled === 'open') return;
      const now = settled && downPaymentStates[settled.payment.state];
      if (now) setStatus(now);
      return goOn(now === downPaymentStates.success);
    });

  // Once a bank has decided, the backend knows how the plan stands.
  const isDecided = mayBePaid && !isOpen && status !== downPaymentStates.success;
  useEffect(() => {
    if (isDecided && !isPaying) run(async () => goOn(await findOut()));
  }, [isDecided, isPaying]);

  const view = paymentStateView(status);
  const isBusy = isPaying || stage !== null;
  if (!view || !plan)
    return (
      <RepaymentPage
        title="Your plan"
        footer={<VynButton text="Go home" onPress={() => navigation.navigate('HomeScreen')} />}
      >
        <View style={styles.middle}>
          <Message
            picture={<EmiIllustration state="active" />}
            title="This offer has ended"
            paragraphs={['Your bill is as it was. Home shows what is due.']}
          />
        </View>
      </RepaymentPage>
    );
  const { tenure: tenureAmount, tenureUnit, amount: emiAmount } = plan;
  return (
    <RepaymentPage
      title="Your plan"
      footer={
        view.showButton && (
          <VynButton
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            {...(mayBePaid && tinted)}
            text={view.buttonText ?? ''}
            onPress={payDue}
          />
        )
      }
    >
      <OpenPayments payments={openPayments} navigation={navigation} />
      <View style={styles.middle}>
        {view.logo}
        {view.header && (
          <VynText size="xl" fontStyle="bold" accessibilityRole="header">
            {view.header}
          </VynText>
        )}
        <AnnouncedText color={THEME.text_body_main} style={styles.text}>
          {mayBePaid && view.showButton
            ? 'Your bill becomes EMIs once the payment is booked.'
            : view.subHeader}
        </AnnouncedText>
        {view.mainContainer({ tenureAmount, tenureUnit, emiAmount, madAmount: due ?? 0, downPaymentType })}
      </View>
      <PayAgainDialog question={question} />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
