import { billKindOf } from '../../bills/BBPS_CATEGORY_ENUMS';
import type { Order } from '../Order';
import { orderStates, stateByStage } from '../orderStates';

/** Short description of a bill or recharge, which is shown before and after the payment. */
export interface OrderSummary {
  itemIconUrl?: string;
  amount?: number | string;
  subCategory?: string;
  /** Person whose bill or phone number the customer pays for. */
  name?: string;
  billerName?: string;
  mobileNumber?: string;
  identifier?: string;
}

/**
 * Returns the summary of a paid bill or recharge. Values that are missing in the order are taken from `wanted`, the
 * summary before the payment.
 */
export function summaryOf(order: Order, wanted: OrderSummary = {}): OrderSummary {
  const { billHistoryDetails: details = {}, itemIconUrl, price, netAmount } = order;
  return {
    itemIconUrl: details.itemIconUrl ?? itemIconUrl ?? wanted.itemIconUrl,
    amount: price ?? netAmount ?? wanted.amount,
    subCategory: details.subCategory ?? wanted.subCategory,
    name: details.name ?? wanted.name,
    billerName: details.billerName ?? wanted.billerName,
    mobileNumber: details.mobileNumber ?? wanted.mobileNumber,
    identifier: details.identifier ?? wanted.identifier,
  };
}

/**
 * Returns the texts that describe a bill or recharge: the title, the line below the title, and the label of the amount.
 */
export function getOrderDetailsText(summary: OrderSummary): { first: string; second: string; third: string } {
  const { subCategory, name, billerName, mobileNumber, identifier } = summary;
  const number = mobileNumber ?? identifier;
  if (billKindOf(subCategory).isRecharge) {
    const second = [name && number, billerName].filter(Boolean).join(' · ');
    return { first: name ?? number ?? 'Mobile recharge', second, third: 'Recharge Amount' };
  }
  const second = [number, billerName && name].filter(Boolean).join(' · ');
  return { first: billerName ?? name ?? 'Your bill', second, third: 'Total Amount' };
}

/** Returns the texts for the payment status of a bill or recharge. `title` is undefined if the status is unknown. */
export function billStateOf(order: Order, subCategory = order.billHistoryDetails?.subCategory) {
  const { tone, bill } = orderStates[stateByStage(order)];
  const title = (billKindOf(subCategory).isRecharge && bill?.recharge) || bill?.title;
  return { tone, title, paragraphs: bill?.paragraphs ?? [] };
}
