/*
 * Turns the state of a repayment into a message with a status mark, a title, an explanation and,
 * if known, the amount and the payment method. It holds no state and asks the backend nothing, so
 * the parent must pass a new `state` when the payment changes. The pages for a fresh result and
 * for an earlier payment share it, which keeps their wording the same.
 */
import type { PaymentState } from '../../../shared/cardBill/paymentStateOf';
import type { Repayment } from '../../../shared/repayment/payment/JusPayHelper';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The `Record` type demands an entry for each `PaymentState`, so adding a state without texts
 * fails to compile.
 */
const outcomes: Readonly<Record<PaymentState, { title: string; text: string }>> = {
  success: { title: 'Payment received', text: 'Thank you. We’ve added this payment to your card account.' },
  pending: {
    title: 'Payment pending',
    text: 'Your bank hasn’t confirmed your payment yet. We’ll notify you. Please don’t pay again until then.',
  },
  aborted: { title: 'Payment cancelled', text: 'This payment was not made.' },
  failed: {
    title: 'Payment failed',
    text: 'Your bank declined the payment. Nothing was paid towards your bill.',
  },
};

export function PaymentOutcome({
  payment,
}: {
  /**
   * Takes only the fields it reads, so a caller without a full `Repayment` can use it, such as
   * `RePaymentDetails`, which passes no payment method.
   */
  payment: Pick<Repayment, 'state' | 'amount' | 'paymentMode'>;
}) {
  const { state, amount, paymentMode } = payment;
  const { title, text } = outcomes[state];
  // The mark has three values: null for pending, true for success, and false for both aborted and
  // failed. The amount is compared with undefined, so 0 is still shown.
  return (
    <Message
      picture={<StatusMark isGood={state === 'pending' ? null : state === 'success'} />}
      title={title}
      subject={
        amount !== undefined && (
          <MoneyComp amount={amount} size="xxxl" adjustsFontSizeToFit numberOfLines={1} />
        )
      }
      paragraphs={[text]}
    >
      {paymentMode && (
        <VynText size="xxs" color={THEME.text_gray}>
          {`Payment method: ${paymentMode}`}
        </VynText>
      )}
    </Message>
  );
}
