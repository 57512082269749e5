/*
 * Builds the records of the order history, with one function for each kind of order: gift cards,
 * goods, home services, bills and subscriptions. Each passes the purchase to `anOrder`, which
 * fills in the shared fields and the tag for the order's step, and then adds the fields of its
 * kind. Those come after the shared fields, so a kind can replace the tag. The functions return
 * new records and leave it to the caller to keep them.
 */
import { billerWith } from './billers';
import { giftCards, goods, plans } from './catalogue';
import { merchants } from './merchants';
import { usualPoints } from './transaction';

// Step of an order in the order history. `stage` is the name of the step, and `status` is the result of the step.

export type Step = readonly [
  stage: 'INITIATE' | 'PURCHASED' | 'REFUND',
  status: 'PENDING' | 'SUCCESS' | 'FAIL',
];

export interface OrderRecord {
  orderNo: string;
  subOrderId: string;
  service: string;
  category: string;
  itemNo: string;
  itemName: string;
  /** Name of the image, such as "things/running-shoe". */
  icon: string;
  label?: string;
  tags: string;
  /**
   * Together with `status`, this selects the default text in `tags`.
   */
  stage: Step[0];
  status: Step[1];
  createdAt: number;
  netAmount: number;
  payeeAmount: number;
  /**
   * Set only for gift cards whose purchase succeeded. A code, PIN or link that doesn't exist is
   * null.
   */
  voucher?: {
    redemptionCode: string | null;
    redemptionPin: string | null;
    redemptionLink: string | null;
    expiryDate: number;
    isRedeemed: boolean;
  };
  recipient?: { name: string };
  membership?: { membershipNumber: string; startDate: number; endDate: number };
  rewards?: { rewardType: string; status: string; rewardValueInAmount: number };
  deliveryAddress?: object;
  howToRedeem?: string;
  description?: string;
  getHelp?: string;
  billHistoryDetails?: Record<string, unknown>;
  vendorTransactionId?: string;
  /** Courier's statuses before the delivery, latest last. */
  shipment?: string[];
}

export const DAY = 24 * 60 * 60 * 1000;
/**
 * Always 365 days, so a period that includes 29 February ends one calendar day earlier.
 */
const YEAR = 365 * DAY;

/**
 * The keys join stage and status with a space, and cover all nine combinations of `Step`. A new
 * stage or status needs entries here, otherwise its orders have no tag.
 */
const tags: Readonly<Record<string, string>> = {
  'INITIATE PENDING': 'Payment Pending',
  'INITIATE SUCCESS': 'Order Pending',
  'INITIATE FAIL': 'Payment Failed',
  'PURCHASED PENDING': 'Order Pending',
  'PURCHASED SUCCESS': 'Order Success',
  'PURCHASED FAIL': 'Order Failed',
  'REFUND PENDING': 'Refund Pending',
  'REFUND SUCCESS': 'Refund Success',
  'REFUND FAIL': 'Refund Failed',
};

interface Bought {
  orderNo: string;
  itemNo: string;
  createdAt: number;
  netAmount: number;
  /**
   * Equals `netAmount` if left out.
   */
  payeeAmount?: number;
  step?: Step;
}

/**
 * Without a `step`, the order counts as successfully purchased. `payeeAmount` stands before
 * `...bought`, so that a given value replaces the default. Leave the field out instead of passing
 * undefined, which would replace the default too.
 */
function anOrder({ step: [stage, status] = ['PURCHASED', 'SUCCESS'], ...bought }: Bought) {
  return {
    subOrderId: `S-${bought.orderNo}`,
    payeeAmount: bought.netAmount,
    ...bought,
    tags: tags[`${stage} ${status}`],
    stage,
    status,
  };
}

/**
 * Tells whether the customer has the purchased item. It's false for refunds as well, so a refunded
 * order has no voucher, membership or reward.
 */
const isThere = ({ stage, status }: { stage: string; status: string }) =>
  stage === 'PURCHASED' && status === 'SUCCESS';

/**
 * Gift cards with missing data, by item number. "code": only the code exists. "pin": only the PIN exists. "later":
 * neither of them exists yet. "noPage": the link to the page where customers redeem the card is missing.
 */
const codesOf: Readonly<Record<string, 'code' | 'pin' | 'later' | 'noPage'>> = {
  '102': 'code',
  '103': 'pin',
  '104': 'later',
  '106': 'noPage',
};

export function giftCardOrder(bought: Bought, recipient?: string): OrderRecord {
  const order = anOrder(bought);
  // An unknown item number gets the name and icon of the first gift card, but the order keeps the
  // number it was given.
  const card = giftCards.find(({ itemNo }) => itemNo === bought.itemNo) ?? giftCards[0];
  // Undefined for cards that aren't in `codesOf`, which then have a code, a PIN and a link.
  const kind = codesOf[card.itemNo];
  // Order "A-12" gives "0012", hence the code "SHOP-0012-7Q2M" and the PIN "430012". Of a longer
  // number, the code contains all digits and the PIN only the last four.
  const digits = bought.orderNo.replace(/\D/g, '').padStart(4, '0');
  // A gift whose payment is pending or failed keeps the tag of its step, although `recipient` is
  // already set.
  const isGift = recipient !== undefined && isThere(order);
  return {
    ...order,
    service: 'STORE',
    category: 'VOUCHER',
    itemName: `${card.name} Gift Card`,
    icon: card.icon,
    label: 'Gift Card',
    tags: isGift ? 'Gifted' : order.tags,
    voucher: isThere(order)
      ? {
          redemptionCode: kind === 'pin' || kind === 'later' ? null : `SHOP-${digits}-7Q2M`,
          redemptionPin: kind === 'code' || kind === 'later' ? null : `43${digits.slice(-4)}`,
          redemptionLink: kind === 'noPage' ? null : 'https://shop.example/redeem',
          expiryDate: bought.createdAt + YEAR,
          isRedeemed: false,
        }
      : undefined,
    recipient: recipient === undefined ? undefined : { name: recipient },
    howToRedeem:
      'Open the merchant’s page<br/>Choose what you like<br/>Enter the code and the PIN when you pay',
    description:
      'Valid for a year from the day of purchase.<br/>It can’t be exchanged for cash.<br/>All terms: https://shop.example/terms.',
    rewards: isThere(order)
      ? { rewardType: 'POINTS', status: 'success', rewardValueInAmount: usualPoints(bought.netAmount) }
      : undefined,
  };
}

/**
 * Only the last entry of `shipment` decides whether the order is tagged as cancelled, and it then
 * outweighs the order's step. With an empty list, the tag of the step stays.
 */
export function goodsOrder(bought: Bought, shipment: string[], deliveryAddress?: object): OrderRecord {
  const good = goods.find(({ itemNo }) => itemNo === bought.itemNo) ?? goods[0];
  const order = anOrder(bought);
  return {
    ...order,
    // Without this tag, the app couldn't show that the delivery was cancelled, because order lists don't include
    // `shipment`.
    tags: shipment.at(-1) === 'canceled' ? 'Cancelled' : order.tags,
    service: 'PHYSICAL_GOODS',
    category: 'PHYSICAL_GOODS',
    itemName: good.name,
    icon: good.icon,
    deliveryAddress,
    shipment,
  };
}

/**
 * `tag` replaces "Active" only if the purchase succeeded. For example, a pending refund is tagged
 * "Refund Pending" even if the caller passes a tag.
 */
export function planOrder(bought: Bought, tag?: string): OrderRecord {
  const order = anOrder(bought);
  const plan = plans.find(({ itemNo }) => itemNo === bought.itemNo) ?? plans[0];
  return {
    ...order,
    service: 'FACILITIES',
    category: 'HOME_SERVICES',
    itemName: plan.name,
    icon: plan.icon,
    label: plan.label,
    tags: isThere(order) ? (tag ?? 'Active') : order.tags,
    membership: isThere(order)
      ? {
          membershipNumber: `M-${bought.orderNo.replace(/\D/g, '')}`,
          startDate: bought.createdAt,
          endDate: bought.createdAt + YEAR,
        }
      : undefined,
    howToRedeem: 'Choose a day in the app<br/>We come and repair it',
    description: 'Up to four visits a year.<br/>You pay for spare parts.',
    getHelp: 'Call 1800 000 000, or see https://help.example.',
  };
}

/**
 * A prepaid mobile bill gets the category "RECHARGES" inside `billHistoryDetails`, while the order
 * itself stays "BBPS". A category that the caller passes in the details wins over both. The
 * transaction ID pads the order's digits to six: "B-42" becomes "BB000042".
 */
export function billOrder(bought: Bought, billHistoryDetails: Record<string, unknown>): OrderRecord {
  return {
    ...anOrder(bought),
    service: 'BILL',
    category: 'BBPS',
    itemName: String(billHistoryDetails.billerName ?? ''),
    icon: billerWith(billHistoryDetails.billerId)?.icon ?? 'icons/receipt-amber',
    billHistoryDetails: {
      category: billHistoryDetails.subCategory === 'MOBILE_PREPAID' ? 'RECHARGES' : 'BBPS',
      ...billHistoryDetails,
    },
    vendorTransactionId: `BB${bought.orderNo.replace(/\D/g, '').padStart(6, '0')}`,
  };
}

/**
 * `itemNo` selects the icon, with the first merchant's icon as the fallback for an unknown number.
 */
export const subscriptionOrder = (bought: Bought): OrderRecord => ({
  ...anOrder(bought),
  service: 'STORE',
  category: 'SUBSCRIPTION',
  itemName: 'Music Box, yearly',
  icon: (merchants.find(({ itemNo }) => itemNo === bought.itemNo) ?? merchants[0]).icon,
  label: 'Subscription',
});
