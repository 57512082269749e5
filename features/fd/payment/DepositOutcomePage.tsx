import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StatusPage } from '../StatusPage';
import { outcomeOf } from './outcomes';
import { type DepositOutcome, isTransfer, type useDepositPayment } from './useDepositPayment';

interface DepositOutcomePageProps {
  payment: ReturnType<typeof useDepositPayment>;
  outcome: DepositOutcome;
  /** Amount in rupees that is shown if `outcome` has none. */
  amount?: number | null;
  /** Names of the payment methods that the backend offers. Undefined while the names are loading. */
  methods: readonly string[] | undefined;
  /** Called when the customer presses the back button. If `onBack` is missing, the page has no back button. */
  onBack?: () => void;
  /** Called instead of `check` when the customer presses "Check status" but the payment has no transaction id. */
  onUnknown: () => void;
  /**
   * Called when the customer wants to choose another payment method while a payment is pending. Only pass this function
   * if the page asks for confirmation before the second payment.
   */
  onPayAnew?: () => void;
  onRetry: () => void;
}

/** Shows the result of an FD payment, and buttons for what the customer can do next. */
export function DepositOutcomePage({
  payment: { isBusy, check, choose },
  outcome: { status, txnId, amount: paid },
  amount = null,
  methods,
  onBack,
  onUnknown,
  onPayAnew,
  onRetry,
}: DepositOutcomePageProps) {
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
  // The page needs no button after a successful payment, because the app opens the next page automatically.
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
