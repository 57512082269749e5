/*
 * Turns the payment in `useUpiPayment` into a button with up to two remarks above it. Label, error
 * and warning are derived from `paymentInfo` on each render, so they follow the amount while the
 * customer edits it. A press logs the event and hands over to `startPayment`. After that,
 * `isPaying` and `question` from the store decide whether the button shows that it is loading.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isLite } from '../../../shared/upi/linking/AccountLinking';
import { openPayments } from '../../../shared/upi/payment/openPayments';
import { getAmountError, getAmountNumber } from '../../../shared/upi/payment/upiAmounts';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

const UNVERIFIED =
  "Warning: Payment to unverified merchant may jeopardize financial security. Please verify the recipient's credentials before proceeding.";

/**
 * The limit includes the three dots: a text of 40 characters is cut to 32 plus the dots, which
 * makes 35. A text of exactly 35 characters stays whole.
 */
const MOST_SHOWN = 35;
const shortened = (text: string) => (text.length > MOST_SHOWN ? `${text.slice(0, MOST_SHOWN - 3)}...` : text);

function Remark({ text, color }: { text: string; color: string }) {
  return (
    <View style={styles.remark}>
      <Icon name="info" size={18} color={color} />
      <AnnouncedText size="xxs" fontStyle="bold" color={color} textAlign="left" style={styles.text}>
        {text}
      </AnnouncedText>
    </View>
  );
}

/** Pays the amount, or explains why the amount can't be paid. */
export function PayButton() {
  const navigation = useNavigation();
  const { paymentInfo, isPaying, question, selectedAccount, startPayment } = useUpiPayment();
  // Subscribes to `openPayments`, because the subscription fetches the status of payments that were pending when the
  // app was closed. The returned list isn't needed.
  openPayments.useData(() => false);
  const { amount = '', payingTo = '', min, max, showWarning } = paymentInfo;
  const { errorText } = getAmountError(amount, { min, max });
  // The label is "Pay Now" unless the amount is greater than zero. The amount "200" gives "Pay ₹
  // 200", or "Pay ₹ 200 PIN-free" if UPI Lite is selected.
  const what = getAmountNumber(amount) > 0 ? `₹ ${amount}` : 'Now';
  const isPinFree = selectedAccount && isLite(selectedAccount.account);

  const pay = () => {
    EventLogger.actionEvent({ pageName: 'UpiPayment', action: 'UPI_Intent_Pay', amount, payingTo });
    startPayment(navigation);
  };
  // While a question waits for the customer's answer, the button doesn't show the loading state,
  // even if `isPaying` is true. An amount error or a missing account takes precedence over both
  // types below.
  const active = isPaying && !question ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE;
  return (
    <View style={styles.column}>
      {errorText && <Remark text={errorText} color={THEME.text_error} />}
      {showWarning && <Remark text={UNVERIFIED} color={THEME.state_pending} />}
      <VynButton
        text={isPinFree ? `Pay ${what} PIN-free` : `Pay ${what}`}
        loadingText={shortened(`Paying ₹ ${amount} to ${payingTo}`)}
        type={errorText || !selectedAccount ? VynButtonTypes.INACTIVE : active}
        width={VynButtonWidthSize.LARGE}
        onPress={pay}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  remark: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  text: { flex: 1 },
});
