import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { findMissingArgs } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { type OrderService, Payment } from '../Payment';

/** Order fields, collected from the page that starts the payment and from the checkout pages. */
export type OrderData = Readonly<Record<string, unknown>>;

interface OrderKeys {
  needed: readonly string[];
  /** Optional fields of the request body. */
  possible: readonly string[];
}

const paidWith = ['saveCard', 'paymentToken', 'emiVisible', 'emiInfo', 'payWithRewardPoints', 'rewardPoints'];
const storeItem: OrderKeys = {
  needed: ['itemNo', 'paymentConsent'],
  possible: ['planId', 'pinCode', 'customerRecipient', ...paidWith],
};

const orderKeys: Readonly<Record<OrderService, OrderKeys>> = {
  STORE: storeItem,
  VOUCHER: storeItem,
  FACILITIES: storeItem,
  PHYSICAL_GOODS: { needed: ['itemNo'], possible: ['paymentConsent', ...paidWith] },
  BILL: {
    needed: ['category', 'subCategory', 'bbps', 'deviceDetails', 'paymentConsent'],
    possible: ['transactionLimit', 'saveCard', 'paymentToken'],
  },
  RENT: { needed: [], possible: ['id', 'paymentConsent', 'saveCard', 'paymentToken'] },
};

const fault = (message: string) => createQuorvelError(message, services.InAppPayment, errorNames.Misc);

export function orderServiceOf(service: unknown): OrderService {
  if (!service) throw fault('service not provided');
  if (typeof service === 'string' && Object.hasOwn(Payment.services, service)) return service as OrderService;
  throw fault(`Invalid service -> ${service} provided`);
}

/** Returns the name that the backend uses for a kind of order. Gift cards belong to "STORE" there. */
export const backendService = (service: OrderService) => (service === 'VOUCHER' ? 'STORE' : service);

/** Returns the request body for a new order. Fields that don't belong to this kind of order are left out. */
export function createRequestBody(order: OrderData): OrderData {
  const service = orderServiceOf(order.service);
  const { needed, possible } = orderKeys[service];
  const { missingArgs } = findMissingArgs(needed, order);
  if (!amountAt('amount', order)) missingArgs.push('amount');
  if (missingArgs.length > 0) throw fault(`Insufficient data - required ${missingArgs.join(', ')}`);
  const known = ['amount', ...needed, ...possible].filter((key) => Object.hasOwn(order, key));
  return { ...Object.fromEntries(known.map((key) => [key, order[key]])), service: backendService(service) };
}
