interface OutcomeTexts {
  title: string;
  text: string;
  /** True after a success, false after a failure, null if the result isn't known yet. */
  isGood: boolean | null;
  /** Short text for the result, such as "paid". Undefined while the payment is pending. */
  word?: string;
}

const outcomes: Readonly<Record<string, OutcomeTexts>> = {
  SUCCESS: {
    title: 'Payment received',
    text: 'The bank is opening your fixed deposit.',
    isGood: true,
    word: 'paid',
  },
  PENDING: {
    title: 'Your bank is confirming your payment',
    text: 'Please don’t pay again. If money was debited, it is safe. Your bank will confirm the payment or refund the money.',
    isGood: null,
  },
  FAILED: {
    title: 'Your payment didn’t go through',
    text: 'Your fixed deposit was not opened. If money was debited, you’ll get a refund within 5 working days.',
    isGood: false,
    word: 'not paid',
  },
  ABORTED: {
    title: 'Payment cancelled',
    text: 'No money was debited. Your fixed deposit was not opened.',
    isGood: false,
    word: 'not paid',
  },
  REFUNDED: {
    title: 'You’ll get a refund',
    text: 'We couldn’t open your fixed deposit.',
    isGood: null,
    word: 'you’ll get a refund',
  },
};

const unknown: OutcomeTexts = {
  title: 'We’re checking your payment',
  text: 'We don’t know yet if your payment went through. If money was debited, it is safe.',
  isGood: null,
};

export const outcomeOf = (status: string): OutcomeTexts =>
  Object.hasOwn(outcomes, status) ? outcomes[status] : unknown;
