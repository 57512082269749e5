import { localDay } from '../../core/helpers/dates';
import { booleanAt, idAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** Codes and link that redeem a gift card at the merchant. */
interface Voucher {
  redemptionCode?: string;
  redemptionPin?: string;
  redemptionLink?: string;
  expiryDate?: number;
  isRedeemed?: boolean;
}

/**
 * Order in the store, or a payment of a bill, recharge or rent. Only the order number is always known. Times are in
 * milliseconds.
 */
export interface Order {
  orderNo: string;
  subOrderId?: string;
  itemNo?: string;
  itemName?: string;
  itemIconUrl?: string;
  label?: string;
  /** For example "VOUCHER", "PHYSICAL_GOODS" or "SUBSCRIPTION". */
  category?: string;
  /** State of the order, for example "Order Success". `stateByTag` parses it. */
  tags?: string;
  stage?: string;
  status?: string;
  createdAt?: number;
  netAmount?: number;
  /** Amount of the bill or recharge, if it differs from the charged `netAmount`. */
  price?: number;
  /** Amount before reward points were deducted. */
  payeeAmount?: number;
  voucher?: Voucher;
  /** Person who received the gift card. */
  recipientName?: string;
  /** Membership of a home-service plan. */
  membership?: { membershipNumber?: string; startDate?: number; endDate?: number };
  howToRedeem?: string;
  /** Terms and conditions. */
  description?: string;
  getHelp?: string;
  /** Reward points that the customer received for the order. */
  bonusPoints?: number;
  deliveryAddress?: Readonly<Record<string, unknown>>;
  paymentId?: string;
  /** Transaction id at the biller or mobile operator. */
  vendorTransactionId?: string;
  /** Details of a bill or recharge. */
  billHistoryDetails?: {
    category?: string;
    subCategory?: string;
    itemIconUrl?: string;
    name?: string;
    billerName?: string;
    mobileNumber?: string;
    identifier?: string;
  };
}

function timeAt(path: string, record: unknown): number | undefined {
  const time = localDay(numberAt(path, record) ?? stringAt(path, record) ?? Number.NaN).getTime();
  return Number.isNaN(time) ? undefined : time;
}

/** Returns a text of the store with line breaks instead of `<br>` tags. */
const linesAt = (path: string, record: unknown) => stringAt(path, record)?.replace(/<br\s*\/?>/gi, '\n');

/** Returns the reward points of an order. Undefined for other rewards, and for points that aren't credited yet. */
function getBonusPoints(record: unknown): number | undefined {
  const isCredited =
    stringAt('rewards.rewardType', record) === 'POINTS' && stringAt('rewards.status', record) === 'success';
  return isCredited ? amountAt('rewards.rewardValueInAmount', record) : undefined;
}

/** Parses an order. Returns undefined if the order number is missing. */
export function orderOf(record: unknown): Order | undefined {
  const orderNo = idAt('orderNo', record);
  if (!orderNo) return undefined;
  const { voucher, membership, billHistoryDetails } = record as Record<string, unknown>;
  return {
    orderNo,
    subOrderId: idAt('subOrderId', record),
    itemNo: idAt('itemNo', record),
    itemName: stringAt('itemName', record),
    itemIconUrl: stringAt('itemIconUrl', record),
    label: stringAt('label', record),
    category: stringAt('category', record),
    tags: stringAt('tags', record),
    stage: stringAt('stage', record),
    status: stringAt('status', record),
    createdAt: timeAt('createdAt', record),
    netAmount: amountAt('netAmount', record),
    price: amountAt('price', record),
    payeeAmount: amountAt('payeeAmount', record),
    voucher: objectAt('', voucher) && {
      redemptionCode: idAt('redemptionCode', voucher),
      redemptionPin: idAt('redemptionPin', voucher),
      redemptionLink: stringAt('redemptionLink', voucher),
      expiryDate: timeAt('expiryDate', voucher),
      isRedeemed: booleanAt('isRedeemed', voucher),
    },
    recipientName: stringAt('recipient.name', record),
    membership: objectAt('', membership) && {
      membershipNumber: idAt('membershipNumber', membership),
      startDate: timeAt('startDate', membership),
      endDate: timeAt('endDate', membership),
    },
    howToRedeem: linesAt('howToRedeem', record),
    description: linesAt('description', record),
    getHelp: linesAt('getHelp', record),
    bonusPoints: getBonusPoints(record),
    deliveryAddress: objectAt('deliveryAddress', record),
    paymentId: idAt('paymentId', record),
    vendorTransactionId: idAt('vendorTransactionId', record),
    billHistoryDetails: objectAt('', billHistoryDetails) && {
      category: stringAt('category', billHistoryDetails),
      itemIconUrl: stringAt('itemIconUrl', billHistoryDetails),
      subCategory: stringAt('subCategory', billHistoryDetails),
      name: stringAt('name', billHistoryDetails),
      billerName: stringAt('billerName', billHistoryDetails),
      mobileNumber: idAt('mobileNumber', billHistoryDetails),
      identifier: idAt('identifier', billHistoryDetails),
    },
  };
}
