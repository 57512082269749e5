import type { TagTone } from '../../ui/Tag';

interface Words {
  title: string;
  paragraphs: readonly string[];
}

interface OrderState {
  /** `stage` and `status` of an order in this state, for example "INITIATE PENDING". */
  step?: string;
  /** Value of the order's field `tags` in this state, for example "Payment Pending". */
  tag?: string;
  /**
   * "open": no payment is confirmed. "paid": the payment has arrived, but the order isn't completed. "bought": the
   * order is completed. "not bought": the order has failed or was cancelled, and any payment is refunded.
   */
  means: 'open' | 'paid' | 'bought' | 'not bought';
  /** Colour of the order's tag. "past" is for orders that have expired or are used up. */
  tone: TagTone;
  /** Loading text while the app waits for the next state. */
  waiting?: string;
  store: Words;
  /** `recharge`: title for a recharge, if it differs from the title for a bill. */
  bill?: Words & { recharge?: string };
  rent: Words;
}

const PAID_ONCE = 'Please don’t pay again.';
const unconfirmed = [
  'Your bank has not confirmed the payment yet.',
  'If you have already paid, please don’t pay again.',
];
const ifTaken = [
  'If money was debited, you’ll get a refund. It will go to the card or account you paid from.',
];
const returning = ['Your refund is on its way. It will go to the card or account you paid from.'];
const stuck = ['We couldn’t refund your money yet. Please contact us.'];
const noPaymentKnown: Words = {
  title: 'Initiated',
  paragraphs: ['We can’t see your payment yet. If you have already paid, please don’t pay again.'],
};

const placing: OrderState = {
  means: 'paid',
  tone: 'open',
  waiting: 'Placing your order',
  store: {
    title: 'Placing your order',
    paragraphs: ['We have received your payment. We are placing your order.', PAID_ONCE],
  },
  bill: {
    title: 'Bill payment pending',
    recharge: 'Recharge pending',
    paragraphs: ['We have received your payment.', PAID_ONCE],
  },
  rent: {
    title: 'Paid',
    paragraphs: ['You have paid your rent. We’re sending the money to your landlord.'],
  },
};
const bought: OrderState = {
  means: 'bought',
  tone: 'good',
  waiting: 'Order Placed Successfully',
  store: {
    title: 'Order successful',
    paragraphs: ['Payment received. You can find your order in My Purchases.'],
  },
  bill: { title: 'Bill paid', recharge: 'Recharge successful', paragraphs: [] },
  rent: { title: 'Success', paragraphs: ['Your rent has been paid to your landlord.'] },
};
const failed: OrderState = {
  means: 'not bought',
  tone: 'bad',
  store: { title: 'Order failed', paragraphs: returning },
  bill: { title: 'Bill payment failed', recharge: 'Recharge failed', paragraphs: returning },
  rent: {
    title: 'Failed',
    paragraphs: ['Your landlord was not paid. If your card was charged, you’ll get a refund.'],
  },
};

const states = {
  PAYMENT_PENDING: {
    step: 'INITIATE PENDING',
    tag: 'Payment Pending',
    means: 'open',
    tone: 'open',
    waiting: 'Processing your payment',
    store: { title: 'Payment pending', paragraphs: unconfirmed },
    bill: { title: 'Payment pending', paragraphs: unconfirmed },
    rent: noPaymentKnown,
  },
  PAYMENT_SUCCESS: { ...placing, step: 'INITIATE SUCCESS', tag: 'Payment Success' },
  PAYMENT_FAILED: {
    ...failed,
    step: 'INITIATE FAIL',
    tag: 'Payment Failed',
    store: { title: 'Payment failed', paragraphs: ifTaken },
    bill: { title: 'Payment failed', paragraphs: ifTaken },
  },

  ORDER_PENDING: { ...placing, step: 'PURCHASED PENDING', tag: 'Order Pending' },
  ORDER_SUCCESS: { ...bought, step: 'PURCHASED SUCCESS', tag: 'Order Success' },
  ORDER_FAILED: { ...failed, step: 'PURCHASED FAIL', tag: 'Order Failed' },

  REFUND_PENDING: {
    ...failed,
    step: 'REFUND PENDING',
    tag: 'Refund Pending',
    tone: 'open',
    bill: { title: 'Refund on its way', paragraphs: returning },
    rent: {
      title: 'Refund Initiated',
      paragraphs: ['Your landlord was not paid. The refund to your card is on its way.'],
    },
  },
  REFUND_SUCCESS: {
    step: 'REFUND SUCCESS',
    tag: 'Refund Success',
    means: 'not bought',
    tone: 'good',
    store: {
      title: 'Order failed',
      paragraphs: ['Your money has been refunded to the card or account you paid from.'],
    },
    bill: { title: 'Refunded', paragraphs: [] },
    rent: {
      title: 'Refund Successful',
      paragraphs: ['Your landlord was not paid. The money has been refunded to your card.'],
    },
  },
  REFUND_FAIL: {
    step: 'REFUND FAIL',
    tag: 'Refund Failed',
    means: 'not bought',
    tone: 'bad',
    store: { title: 'Order failed', paragraphs: stuck },
    bill: { title: 'Refund delayed', paragraphs: stuck },
    rent: {
      title: 'Refund Failed',
      paragraphs: [
        'Your landlord was not paid. Your refund has not reached your card yet. Please contact us.',
      ],
    },
  },

  // States that a gift card or plan can have after a successful purchase.
  GIFTED: { ...bought, tag: 'Gifted' },
  ACTIVE: { ...bought, tag: 'Active' },
  EXPIRING_SOON: { ...bought, tag: 'Expiring Soon', tone: 'open' },
  EXPIRED: { ...bought, tag: 'Expired', tone: 'past' },
  REDEEMED: { ...bought, tag: 'Redeemed', tone: 'past' },
  CANCELLED: {
    ...failed,
    tag: 'Cancelled',
    tone: 'past',
    store: { title: 'Order cancelled', paragraphs: returning },
  },

  /** The backend has sent no state, or a state that this version of the app doesn't know. */
  UNKNOWN: {
    means: 'open',
    tone: 'open',
    store: {
      title: 'We are checking your order',
      paragraphs: [
        'We don’t know yet if your payment went through.',
        'Please check My Purchases before you pay again.',
      ],
    },
    rent: noPaymentKnown,
  },
} satisfies Record<string, OrderState>;

export type OrderStateName = keyof typeof states;

/**
 * All states of an order, with their texts for store purchases, bills and rent. Compare `means` or the state's name in
 * your code, not the texts.
 */
export const orderStates: Readonly<Record<OrderStateName, OrderState>> = states;

const stateWith = (isIt: (state: OrderState) => boolean): OrderStateName =>
  (Object.keys(states) as OrderStateName[]).find((name) => isIt(orderStates[name])) ?? 'UNKNOWN';

/**
 * Returns the state of an order from its stage and status. Use this function right after a payment. Also use this
 * function for bills, because `stateByTag` only knows the tags of store purchases.
 */
export const stateByStage = ({ stage, status }: { stage?: string; status?: string }): OrderStateName =>
  stateWith(({ step }) => step === `${stage} ${status}`);

/** Returns the state of an order from its tag. Use this function for store purchases in the order list. */
export const stateByTag = ({ tags }: { tags?: string }): OrderStateName =>
  stateWith(({ tag }) => tag === tags);

/** Returns the state of an order from its tag. If the tag is missing or unknown, uses the stage and status. */
export function stateByTagOrStage(order: { stage?: string; status?: string; tags?: string }): OrderStateName {
  const told = stateByTag(order);
  return told === 'UNKNOWN' ? stateByStage(order) : told;
}
