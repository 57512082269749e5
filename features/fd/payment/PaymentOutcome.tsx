import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { TopPage } from '../../../ui/TopPage';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type DepositKind, unsettledOrders } from './orders';
import { outcomeOf } from './outcomes';
import type { useDepositPayment } from './useDepositPayment';

interface PaymentOutcomeProps {
  kind: DepositKind;
  payment: ReturnType<typeof useDepositPayment>;
  amount: number | null;
  /** Without it there is no way back. */
  onBack?: () => void;
  /** Where the customer learns more of a payment that only the company knows. */
  onUnknown: () => void;
  /** After a payment that has failed. */
  onRetry: () => void;
}

/** What became of the money for a deposit, and what can be done next. */
export function PaymentOutcome({ kind, payment, amount, onBack, onUnknown, onRetry }: PaymentOutcomeProps) {
  const navigation = useNavigation();
  const hasOrder = useObserved(() => unsettledOrders[kind]?.txnId) !== undefined;
  const { outcome, isBusy, setOutcome, check, choose } = payment;
  if (!outcome) return null;

  const { title, text, isGood } = outcomeOf(outcome.status);
  const page = {
    isLoading: isBusy,
    onBackPress() {
      onBack?.();
      return true;
    },
  };
  const message = {
    picture: <StatusMark isGood={isGood} />,
    title,
    paragraphs: [text],
    subject: amount ? <MoneyComp amount={amount} hideSuperScript size="xxl" /> : undefined,
    children: outcome.txnId && (
      <VynText size="xxs" color={THEME.text_gray}>
        {`Transaction ID: ${outcome.txnId}`}
      </VynText>
    ),
  };
  // It goes on by itself.
  if (outcome.status === 'SUCCESS') return <MessagePage {...message} {...page} />;

  const [main, other] =
    isGood === null
      ? [
          { text: 'Check again', onPress: hasOrder ? check : onUnknown },
          hasOrder && { text: 'Pay in another way', onPress: () => setOutcome(null) },
        ]
      : [
          { text: 'Try again', onPress: onRetry },
          { text: 'Pay by bank transfer', onPress: () => choose({ method: 'SMARTCOLLECT' }) },
        ];
  return (
    <TopPage
      {...page}
      navigation={navigation}
      title="Fixed Deposit Payment"
      showBack={onBack !== undefined}
      screenBgColor={THEME.bg_white}
      foot={
        <>
          <VynButton {...main} />
          {other && <VynButton {...other} {...tinted} />}
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.middle}>
        <Message {...message} />
      </ScrollView>
    </TopPage>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
