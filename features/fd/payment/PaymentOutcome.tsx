import { useObserved } from '../../../core/records/observable';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StatusPage } from '../StatusPage';
import { type DepositKind, unsettledOrders } from './orders';
import { outcomeOf } from './outcomes';
import { isTransfer, type useDepositPayment } from './useDepositPayment';

interface PaymentOutcomeProps {
  kind: DepositKind;
  payment: ReturnType<typeof useDepositPayment>;
  amount: number | null;
  /** As the company calls them; undefined while they aren't known. */
  methods: readonly string[] | undefined;
  /** Without it there is no way back. */
  onBack?: () => void;
  /** Where the customer learns more of a payment that only the company knows. */
  onUnknown: () => void;
  /** After a payment that has failed. */
  onRetry: () => void;
}

/** What became of the money for a deposit, and what can be done next. */
export function PaymentOutcome({
  kind,
  payment,
  amount,
  methods,
  onBack,
  onUnknown,
  onRetry,
}: PaymentOutcomeProps) {
  const hasOrder = useObserved(() => unsettledOrders[kind]?.txnId) !== undefined;
  const { outcome, isBusy, setOutcome, check, choose } = payment;
  if (!outcome) return null;

  const { title, text, isGood } = outcomeOf(outcome.status);
  const shown = outcome.amount ?? amount;
  const takesTransfer = methods?.some((method) => isTransfer({ method })) ?? true;
  const page = {
    title,
    paragraphs: [text],
    subject: shown ? <MoneyComp amount={shown} hideSuperScript size="xxl" /> : undefined,
    children: outcome.txnId && (
      <VynText size="xxs" color={THEME.text_gray}>
        {`Transaction ID: ${outcome.txnId}`}
      </VynText>
    ),
    isLoading: isBusy,
    onBackPress() {
      onBack?.();
      return true;
    },
  };
  // It goes on by itself.
  if (outcome.status === 'SUCCESS') return <MessagePage {...page} picture={<StatusMark isGood />} />;

  const [main, other] =
    isGood === null
      ? [
          { text: 'Check again', onPress: hasOrder ? check : onUnknown },
          hasOrder && { text: 'Pay in another way', onPress: () => setOutcome(null) },
        ]
      : [
          { text: 'Try again', onPress: onRetry },
          takesTransfer && {
            text: 'Pay by bank transfer',
            onPress: () => choose({ method: 'SMARTCOLLECT' }),
          },
        ];
  return (
    <StatusPage
      {...page}
      name="Fixed Deposit Payment"
      isGood={isGood}
      showBack={onBack !== undefined}
      foot={
        <>
          <VynButton {...main} />
          {other && <VynButton {...other} {...tinted} />}
        </>
      }
    />
  );
}
