import { localDay } from '../../core/helpers/dates';
import { booleanAt, idAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** What opens a gift card at its merchant. */
interface Voucher {
  redemptionCode?: string;
  redemptionPin?: string;
  redemptionLink?: string;
  expiryDate?: number;
  isRedeemed?: boolean;
}

/** What somebody has bought, as the backend knows it: only its number is certain. Times are in milliseconds. */
export interface Order {
  orderNo: string;
  subOrderId?: string;
  itemNo?: string;
  itemName?: string;
  itemIconUrl?: string;
  label?: string;
  /** "VOUCHER", "PHYSICAL_GOODS", "SUBSCRIPTION" … */
  category?: string;
  /** How it stands, as `stateByTag` reads it. */
  tags?: string;
  stage?: string;
  status?: string;
  createdAt?: number;
  netAmount?: number;
  /** Of a bill or a recharge, where it differs from what was taken. */
  price?: number;
  /** Before points took a part of it. */
  payeeAmount?: number;
  voucher?: Voucher;
  /** To whom a gift card went. */
  recipientName?: string;
  /** Of a home-service plan. */
  membership?: { membershipNumber?: string; startDate?: number; endDate?: number };
  howToRedeem?: string;
  /** Its terms. */
  description?: string;
  getHelp?: string;
  /** Points that it has brought. */
  bonusPoints?: number;
  deliveryAddress?: Readonly<Record<string, unknown>>;
  paymentId?: string;
  /** By which the biller or the operator knows the payment. */
  vendorTransactionId?: string;
  /** Of a bill or a recharge. */
  billHistoryDetails?: {
    /** "BBPS" for bills. */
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

/** Texts of the store write their line breaks as tags. */
const linesAt = (path: string, record: unknown) => stringAt(path, record)?.replace(/<br\s*\/?>/gi, '\n');

/** The points that a purchase has brought. Other rewards, and those that are still on their way, are none. */
function getBonusPoints(record: unknown): number | undefined {
  const isCredited =
    stringAt('rewards.rewardType', record) === 'POINTS' && stringAt('rewards.status', record) === 'success';
  return isCredited ? amountAt('rewards.rewardValueInAmount', record) : undefined;
}

/** Nothing for a record that names no order. */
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
