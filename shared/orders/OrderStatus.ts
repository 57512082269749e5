/**
 * Turns the stage and status that the backend reports into texts for customers. Two tables, keyed
 * by stage and then by status, share one lookup, and each caller adds its own fallback for an
 * unknown pair, so the result is always a text. Keys must match exactly, including upper case.
 */
const STATUS = Object.freeze({
  PAYMENT_SUCCESS: 'Payment Success',
  PAYMENT_PENDING: 'Payment Pending',
  PAYMENT_FAILED: 'Payment Failed',
  ORDER_PENDING: 'Order Pending',
  ORDER_SUCCESS: 'Order Success',
  ORDER_FAILED: 'Order Failed',
  REFUND_PENDING: 'Refund Pending',
  REFUND_FAIL: 'Refund Failed',
  REFUND_SUCCESS: 'Refund Success',
  EXPIRED: 'Expired',
  EXPIRING_SOON: 'Expiring Soon',
  GIFTED: 'Gifted',
  CANCELLED: 'Cancelled',
  ACTIVE: 'Active',
  REDEEMED: 'Redeemed',
  DEFAULT: 'DEFAULT',
});

export type OrderStatusText = (typeof STATUS)[keyof typeof STATUS];

/** By the stage and the status that the backend reports. */
type ByStage<Text> = Readonly<Record<string, Readonly<Record<string, Text>>>>;

/**
 * Every REFUND status gives "Order Failed", so the progress of a refund can't be read from this
 * result.
 */
const AFTER_ORDER_STATUS: ByStage<OrderStatusText> = Object.freeze({
  INITIATE: { SUCCESS: STATUS.ORDER_PENDING, FAIL: STATUS.PAYMENT_FAILED, PENDING: STATUS.PAYMENT_PENDING },
  PURCHASED: { SUCCESS: STATUS.ORDER_SUCCESS, FAIL: STATUS.ORDER_FAILED, PENDING: STATUS.ORDER_PENDING },
  REFUND: { SUCCESS: STATUS.ORDER_FAILED, FAIL: STATUS.ORDER_FAILED, PENDING: STATUS.ORDER_FAILED },
});

/**
 * REFUND has no row here, so it ends in the same empty text as FAIL.
 */
const LOADER_STATUS: ByStage<string> = Object.freeze({
  INITIATE: { SUCCESS: 'Payment Successful', FAIL: '', PENDING: 'Processing your payment' },
  PURCHASED: { SUCCESS: 'Order Placed Successfully', FAIL: '', PENDING: 'Placing your order' },
});

const SUCCESS_STATUS: readonly OrderStatusText[] = [STATUS.ORDER_SUCCESS, STATUS.GIFTED];

/**
 * Checks the stage first, because `Object.hasOwn` throws on an undefined row. Own keys only, so a
 * stage like "constructor" finds nothing.
 */
const lookUp = <Text>(table: ByStage<Text>, stage: string, status: string): Text | undefined =>
  Object.hasOwn(table, stage) && Object.hasOwn(table[stage], status) ? table[stage][status] : undefined;

/** What becomes of an order, in the words that customers read. */
export const OrderStatus = {
  STATUS,
  // Compares with the texts, not the keys: "Order Success" passes, "ORDER_SUCCESS" doesn't.
  isValidStatus: (text: unknown): text is OrderStatusText => Object.values<unknown>(STATUS).includes(text),
  getSuccessStatus: () => SUCCESS_STATUS,

  /** "DEFAULT" for a pair that nobody knows. */
  afterOrder: (stage: string, status: string): OrderStatusText =>
    lookUp(AFTER_ORDER_STATUS, stage, status) ?? STATUS.DEFAULT,
  /** While the customer waits; empty where there is nothing to say. */
  loaderText: (stage: string, status: string): string => lookUp(LOADER_STATUS, stage, status) ?? '',
};
