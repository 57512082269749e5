/*
 * Sends the payment described by the route params and follows it from "In Progress" to its end.
 * `sendPayment` resolves to an outcome that supplies the text, the colour and the button label, so
 * the page mostly renders that object. The customer may leave before the answer arrives, and the
 * result is then told in a toast. Opening this page is what pays: `PayScreen` and `PendingRequest`
 * only navigate here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { getAmountNumber } from '../../../shared/upi/payment/upiAmounts';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { shortMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { LottieIcon } from '../payment/LottieIcon';
import { inProgress, type PspOutcome, type PspPayment, sendPayment } from './paymentOutcome';

/**
 * Stands in for missing params. It has no amount, so the effect below leaves the page without
 * sending anything.
 */
const nothing: PspPayment = {};

/**
 * `PayScreen` passes `payeeName`, while `PendingRequest` passes `name`. `||` rather than `??` also
 * skips empty names, so a payment to "rent@arbor" without a name shows the UPI ID.
 */
const payeeOf = ({ payeeName, name, payeeVpa }: PspPayment) => payeeName || name || payeeVpa || 'your payee';

/** Sends the payment once when the page opens, and shows the result. */
export default function PaymentState() {
  const navigation = useNavigation();
  // The state keeps the params of the first render. The effect depends on `payment`, so a new
  // object with the same content would send the money a second time.
  const [payment] = useState(useParams('PaymentState') ?? nothing);
  const [outcome, setOutcome] = useState(inProgress);

  useEffect(() => {
    if (!payment.amount) return navigation.navigate('UpiLandingPage');
    const what = shortMoney(getAmountNumber(payment.amount));
    sendPayment(payment).then((end) => {
      setOutcome(end);
      // Read when the answer arrives, not when the payment starts, since the customer may have
      // left in between.
      const isHere = navigation.isFocused();
      if (end.isSignedOut) toast.show('Nothing was paid. Please log in again', 'long');
      else if (!isHere) toast.show(`Payment of ${what} to ${payeeOf(payment)}: ${end.state_text}`, 'long');
      // Only a customer who is still on this page is taken to the login. Elsewhere the toast has
      // to do, so that they aren't pulled away from another page.
      if (end.isSignedOut && isHere) navigation.navigate('MobileNumber');
    });
  }, [payment, navigation]);

  const { state_text, borderColor, button_text, transactionNumber } = outcome;
  const isOver = state_text !== 'In Progress';
  // While the payment is in progress, this does nothing but still returns true, the value with
  // which a React Native back handler reports a press as handled.
  const done = () => {
    if (isOver) navigation.navigate('UpiLandingPage');
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      statusBgColor={THEME.featured_card_bg}
      screenBgColor={THEME.featured_card_bg}
      barStyle="dark-content"
      onBackPress={done}
      footer={
        <VynButton
          text={button_text}
          type={isOver ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          // "Retry" returns to the payee's page. The payment is only sent again if the customer presses the button
          // there.
          onPress={button_text === 'Retry' ? navigation.goBack : done}
        />
      }
    >
      <View style={styles.page}>
        <View style={[styles.card, { borderColor }]}>
          <Mark state={state_text} />
          <MoneyComp amount={payment.amount} size="xxl" fontStyle="bold" />
          <VynText>{`To ${payeeOf(payment)}`}</VynText>
          <AnnouncedText size="m" fontStyle="bold" color={borderColor}>
            {state_text}
          </AnnouncedText>
          {state_text === 'Pending' && (
            <AnnouncedText color={THEME.text_body_main}>
              Please don’t pay again. Your bank has not confirmed this payment yet.
            </AnnouncedText>
          )}
          <VynText size="xxs" color={THEME.text_gray}>{`Transaction number: ${transactionNumber}`}</VynText>
        </View>
      </View>
    </Screen>
  );
}

/**
 * "In Progress" has no entry, because `Mark` shows the loader for it before looking here.
 */
const ends = { Success: 'SUCCESS', Pending: 'PENDING', Failed: 'FAIL' } as const;

const Mark = ({ state }: { state: PspOutcome['state_text'] }) =>
  state === 'In Progress' ? (
    <LoaderAnimation width={88} height={88} />
  ) : (
    <LottieIcon tranData={{ status: ends[state] }} />
  );

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.l,
    borderWidth: 2,
  },
});
