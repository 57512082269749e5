interface OutcomeTexts {
  title: string;
  text: string;
  /** Null: nobody knows yet. */
  isGood: boolean | null;
  /** The same in short. Absent until it is over. */
  word?: string;
}

const outcomes: Readonly<Record<string, OutcomeTexts>> = {
  SUCCESS: {
    title: 'We have your money',
    text: 'Your fixed deposit is on its way.',
    isGood: true,
    word: 'paid',
  },
  PENDING: {
    title: 'Your payment is being confirmed',
    text: 'Please don’t pay again. If money has left your account, it is safe: your bank will confirm the payment, or you get it back.',
    isGood: null,
  },
  FAILED: {
    title: 'Your payment didn’t go through',
    text: 'No deposit was made. If your bank has debited you all the same, the money returns to your account within 5 working days.',
    isGood: false,
    word: 'not paid',
  },
  ABORTED: {
    title: 'The payment was stopped',
    text: 'No money has left your account, and no deposit was made.',
    isGood: false,
    word: 'not paid',
  },
  REFUNDED: {
    title: 'You get your money back',
    text: 'Your deposit couldn’t be made.',
    isGood: null,
    word: 'you get your money back',
  },
};

const unknown: OutcomeTexts = {
  title: 'We’re checking your payment',
  text: 'We can’t say yet how it stands. If money has left your account, it is safe.',
  isGood: null,
};

/** What became of the money, in words. */
export const outcomeOf = (status: string): OutcomeTexts =>
  Object.hasOwn(outcomes, status) ? outcomes[status] : unknown;
