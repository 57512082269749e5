import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StatusPage } from '../StatusPage';
import { outcomeOf } from './outcomes';
import { type DepositOutcome, isTransfer, type useDepositPayment } from './useDepositPayment';

interface PaymentOutcomeProps {
  payment: ReturnType<typeof useDepositPayment>;
  outcome: DepositOutcome;
  /** Rupees, for an outcome that names none. */
  amount?: number | null;
  /** As the backend calls them; undefined while they aren't known. */
  methods: readonly string[] | undefined;
  /** Without it there is no way back. */
  onBack?: () => void;
  /** Where the customer learns more of a payment that only the backend knows. */
  onUnknown: () => void;
  /** A customer who pays again meanwhile is asked whether they mean it. Left out where nobody could ask. */
  onPayAnew?: () => void;
  /** After a payment that has failed. */
  onRetry: () => void;
}

/** What became of the money for a deposit, and what can be done next. */
export function PaymentOutcome({
  payment: { isBusy, check, choose },
  outcome: { status, txnId, amount: paid },
  amount = null,
  methods,
  onBack,
  onUnknown,
  onPayAnew,
  onRetry,
}: PaymentOutcomeProps) {
  const { title, text, isGood } = outcomeOf(status);
  const takesTransfer = methods?.some((method) => isTransfer({ method })) ?? true;
  const shown = paid ?? amount;
  const page = {
    title,
    paragraphs: [text],
    subject: shown ? (
      <MoneyComp amount={shown} hideSuperScript={Number.isInteger(shown)} size="xxl" />
    ) : undefined,
    children: txnId && (
      <VynText size="xxs" color={THEME.text_gray}>
        {`Transaction ID: ${txnId}`}
      </VynText>
    ),
    isLoading: isBusy,
    onBackPress() {
      onBack?.();
      return true;
    },
  };
  // A payment that has come in leads on by itself.
  if (status === 'SUCCESS') return <MessagePage {...page} picture={<StatusMark isGood />} />;

  const [main, other] =
    isGood === null
      ? [
          { text: 'Check status', onPress: txnId ? check : onUnknown },
          onPayAnew && { text: 'Choose another way to pay', onPress: onPayAnew },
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
      footer={
        <>
          <VynButton {...main} />
          {other && <VynButton {...other} {...tinted} />}
        </>
      }
    />
  );
}
