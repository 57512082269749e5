interface OutcomeTexts {
  title: string;
  text: string;
  /** True for a success, false for a failure, null if the result isn't known yet. */
  isGood: boolean | null;
  /** Short text for the result. Undefined until the payment has ended. */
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
    title: 'Your payment is being confirmed',
    text: 'Please don’t pay again. If money has left your account, it is safe: your bank will confirm the payment or refund it.',
    isGood: null,
  },
  FAILED: {
    title: 'Your payment didn’t go through',
    text: 'No fixed deposit was opened. If money was debited, it will be refunded to your account within 5 working days.',
    isGood: false,
    word: 'not paid',
  },
  ABORTED: {
    title: 'The payment was stopped',
    text: 'No money was debited, and no fixed deposit was opened.',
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
  text: 'We’re still waiting for the result. If money was debited, it is safe.',
  isGood: null,
};

/** Returns the texts for a payment status. */
export const outcomeOf = (status: string): OutcomeTexts =>
  Object.hasOwn(outcomes, status) ? outcomes[status] : unknown;
