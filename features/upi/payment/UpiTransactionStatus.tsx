import { ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { OUTCOME_UNKNOWN } from '../../../core/requests/sendOnce';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import type { PaymentRequest } from '../../../shared/upi/payment/PaymentRequest';
import type { PaymentInfo } from '../../../shared/upi/payment/UPIPayment';
import { markRead } from '../../../shared/upi/payment/useUnreadResult';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { shortMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { readAmount } from '../../../ui/money/moneyParts';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { LiteNotification } from './LiteNotification';
import { LottieIcon } from './LottieIcon';
import { TransactionStatusTag } from './TransactionStatusTag';
import { useClosing } from './useClosing';
import { useNewestResult } from './useNewestResult';

const PENDING_TEXT =
  'Your bank hasn’t confirmed this payment yet. Please don’t pay again. You’ll see the result in your UPI history.';

/** First words of the text for screen readers, for example "Paid" in "Paid ₹ 55 to Fresh Fruit Mart". */
const ends = { SUCCESS: 'Paid', PENDING: 'Payment pending', FAIL: 'Payment failed' };

const nothingKnown: PaymentResult & Partial<PaymentInfo> = { status: 'PENDING' };

export default function UpiTransactionStatus() {
  const navigation = useNavigation();
  const { transactionData = nothingKnown, onward } = useParams('UpiTransactionStatus') ?? {};
  const data = useNewestResult(transactionData, onward?.wayBack === 'below');
  const { status, amount, payeeName, payingTo = payeeName, reason, time, customerVpa } = data;
  /** Payment to start when the customer tries again. Only set if the payment has definitely failed. */
  const again = status === 'FAIL' ? onward?.again : undefined;
  const leave = () => {
    if (!onward) returnFromUpi(navigation);
    else if (onward.wayBack === 'below') navigation.goBack();
    else navigation.navigate(onward.wayBack);
    return true;
  };
  // The page only closes automatically if there is no message to read.
  const stay = useClosing(status === 'SUCCESS' && !reason ? onward?.closes : undefined, leave);
  useFocusEffect(() => markRead);
  const payAgain = (request: PaymentRequest) => {
    // Cancels a UPI flow that may still be loading, because its page would open on top of the new payment.
    useRupayActivation.getState().closeStatusModal();
    useUpiPayment.getState().beginPayment(request);
    navigation.replace('UPIPayment');
  };

  // Shows a general text if the amount is unknown. This can happen if the customer entered the amount on the SDK's own
  // page.
  const pendingText = amount ? PENDING_TEXT : OUTCOME_UNKNOWN;
  const note = reason ?? (status === 'PENDING' ? pendingText : undefined);
  const whatFor = [amount && shortMoney(readAmount(amount)), payingTo && `to ${payingTo}`].filter(Boolean);
  const end = [ends[status], whatFor.join(' ')].filter(Boolean).join(status === 'SUCCESS' ? ' ' : ': ');
  useAnnouncement([end, note].filter(Boolean).join('. '));
  const details = [
    ['Date', time && getFormattedDate({ date: time, format: 'DD MMM YYYY, hh:mm A' })],
    ['From', customerVpa],
    ['Transaction ID', data.gatewayTransactionId],
  ].filter(([, value]) => value);

  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      screenBgColor={THEME.featured_card_bg}
      statusBgColor={THEME.featured_card_bg}
      footer={
        <>
          {again && <VynButton text="Try again" onPress={() => payAgain(again)} />}
          <VynButton text="Done" {...(again && tinted)} onPress={leave} />
        </>
      }
    >
      <View
        // Cancels the automatic closing of this page when the customer touches or clicks it. `onFocus` does this for
        // keyboard users.
        onStartShouldSetResponderCapture={() => {
          stay();
          return false;
        }}
        onFocus={stay}
        style={styles.fill}
      >
        <ScrollView contentContainerStyle={styles.page}>
          <LottieIcon tranData={data} />
          {amount ? <MoneyComp amount={amount} size="xxxl" fontStyle="bold" /> : null}
          {payingTo ? (
            // Limits the number of lines, because names from a payment link can have any length.
            <VynText size="m" numberOfLines={3} style={styles.note}>{`To ${payingTo}`}</VynText>
          ) : null}
          <TransactionStatusTag tranData={data} />
          {note ? (
            <VynText color={THEME.text_body_main} style={styles.note}>
              {note}
            </VynText>
          ) : null}
          {details.length > 0 && (
            <View style={styles.card}>
              {details.map(([label, value]) => (
                <View key={label} style={styles.line}>
                  <VynText color={THEME.text_gray} textAlign="left" style={styles.label}>
                    {label}
                  </VynText>
                  <VynText fontStyle="semiBold" textAlign="right" style={styles.value}>
                    {value}
                  </VynText>
                </View>
              ))}
            </View>
          )}
          {status === 'SUCCESS' && <LiteNotification tranData={data} onOpen={stay} />}
        </ScrollView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingTop: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  note: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    marginTop: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    gap: DIMENSIONS.SPACING.sm,
  },
  line: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  label: { flexShrink: 0 },
  // Without `minWidth`, a long UPI ID would overflow the card in browsers.
  value: { flex: 1, minWidth: 0 },
});
