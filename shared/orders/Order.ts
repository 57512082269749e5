import { localDay } from '../../core/helpers/dates';
import { flagAt, idAt, numberAt, recordAt, textAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** What opens a gift card at its merchant. */
interface Voucher {
  redemptionCode?: string;
  redemptionPin?: string;
  redemptionLink?: string;
  expiryDate?: number;
  isRedeemed?: boolean;
}

/** What somebody has bought, as the company knows it: only its number is certain. Times are in milliseconds. */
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
  const time = localDay(numberAt(path, record) ?? textAt(path, record) ?? Number.NaN).getTime();
  return Number.isNaN(time) ? undefined : time;
}

/** Texts of the store write their line breaks as tags. */
const linesAt = (path: string, record: unknown) => textAt(path, record)?.replace(/<br\s*\/?>/gi, '\n');

/** The points that a purchase has brought. Other rewards, and those that are still on their way, are none. */
function getBonusPoints(record: unknown): number | undefined {
  const isCredited =
    textAt('rewards.rewardType', record) === 'POINTS' && textAt('rewards.status', record) === 'success';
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
    itemName: textAt('itemName', record),
    itemIconUrl: textAt('itemIconUrl', record),
    label: textAt('label', record),
    category: textAt('category', record),
    tags: textAt('tags', record),
    stage: textAt('stage', record),
    status: textAt('status', record),
    createdAt: timeAt('createdAt', record),
    netAmount: amountAt('netAmount', record),
    price: amountAt('price', record),
    payeeAmount: amountAt('payeeAmount', record),
    voucher: recordAt('', voucher) && {
      redemptionCode: idAt('redemptionCode', voucher),
      redemptionPin: idAt('redemptionPin', voucher),
      redemptionLink: textAt('redemptionLink', voucher),
      expiryDate: timeAt('expiryDate', voucher),
      isRedeemed: flagAt('isRedeemed', voucher),
    },
    recipientName: textAt('recipient.name', record),
    membership: recordAt('', membership) && {
      membershipNumber: idAt('membershipNumber', membership),
      startDate: timeAt('startDate', membership),
      endDate: timeAt('endDate', membership),
    },
    howToRedeem: linesAt('howToRedeem', record),
    description: linesAt('description', record),
    getHelp: linesAt('getHelp', record),
    bonusPoints: getBonusPoints(record),
    deliveryAddress: recordAt('deliveryAddress', record),
    vendorTransactionId: idAt('vendorTransactionId', record),
    billHistoryDetails: recordAt('', billHistoryDetails) && {
      category: textAt('category', billHistoryDetails),
      itemIconUrl: textAt('itemIconUrl', billHistoryDetails),
      subCategory: textAt('subCategory', billHistoryDetails),
      name: textAt('name', billHistoryDetails),
      billerName: textAt('billerName', billHistoryDetails),
      mobileNumber: idAt('mobileNumber', billHistoryDetails),
      identifier: idAt('identifier', billHistoryDetails),
    },
  };
}
