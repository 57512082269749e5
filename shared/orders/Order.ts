import { localDay } from '../../core/helpers/dates';
import { booleanAt, idAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** Code, PIN and link that the customer needs to redeem a gift card. */
interface Voucher {
  redemptionCode?: string;
  redemptionPin?: string;
  redemptionLink?: string;
  expiryDate?: number;
  isRedeemed?: boolean;
}

/**
 * Purchase in the store, or a paid bill, recharge or rent. The backend always returns the order number, all other
 * fields may be missing. Times are in milliseconds since 1970.
 */
export interface Order {
  orderNo: string;
  subOrderId?: string;
  itemNo?: string;
  itemName?: string;
  itemIconUrl?: string;
  label?: string;
  /** Type of the order, such as "VOUCHER", "PHYSICAL_GOODS" or "SUBSCRIPTION". */
  category?: string;
  /** Status of the order in words, such as "Order Success". `stateByTag` parses it. */
  tags?: string;
  stage?: string;
  status?: string;
  createdAt?: number;
  netAmount?: number;
  /** Amount of the bill or recharge. If undefined, use `netAmount`, the amount that the customer was charged. */
  price?: number;
  /** Amount before reward points were deducted. */
  payeeAmount?: number;
  voucher?: Voucher;
  /** Person to whom the customer has sent the gift card. */
  recipientName?: string;
  /** Membership of a home-service plan. */
  membership?: { membershipNumber?: string; startDate?: number; endDate?: number };
  howToRedeem?: string;
  /** Terms and conditions of the product. */
  description?: string;
  getHelp?: string;
  /** Reward points that the customer has earned with the order. */
  bonusPoints?: number;
  deliveryAddress?: Readonly<Record<string, unknown>>;
  paymentId?: string;
  /** Transaction id of the bill company or mobile operator. */
  vendorTransactionId?: string;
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

/** Returns a text with line breaks instead of `<br>` tags. */
const linesAt = (path: string, record: unknown) => stringAt(path, record)?.replace(/<br\s*\/?>/gi, '\n');

/**
 * Returns the reward points that the customer has earned with an order. Returns undefined for other rewards, and for
 * points that aren't credited yet.
 */
function getBonusPoints(record: unknown): number | undefined {
  const isCredited =
    stringAt('rewards.rewardType', record) === 'POINTS' && stringAt('rewards.status', record) === 'success';
  return isCredited ? amountAt('rewards.rewardValueInAmount', record) : undefined;
}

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
