import { billKindOf } from '../../bills/BBPS_CATEGORY_ENUMS';
import type { Order } from '../Order';
import { orderStates, stateByStage } from '../orderStates';

/** Biller, customer number and amount of a bill or recharge, as shown before and after the payment. */
export interface BillSummary {
  itemIconUrl?: string;
  amount?: number | string;
  subCategory?: string;
  /** Name of the person whose bill is paid. */
  name?: string;
  billerName?: string;
  mobileNumber?: string;
  identifier?: string;
}

/**
 * Returns the summary of an order. Values that the order doesn't have are taken from `wanted`, the summary before the
 * payment.
 */
export function summaryOf(order: Order, wanted: BillSummary = {}): BillSummary {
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

/** Returns the headline, the line below the headline, and the label of the amount. */
export function getOrderDetailsText(summary: BillSummary): { first: string; second: string; third: string } {
  const { subCategory, name, billerName, mobileNumber, identifier } = summary;
  const number = mobileNumber ?? identifier;
  if (billKindOf(subCategory).isRecharge) {
    const second = [name && number, billerName].filter(Boolean).join(' · ');
    return { first: name ?? number ?? 'Mobile recharge', second, third: 'Recharge Amount' };
  }
  const second = [number, billerName && name].filter(Boolean).join(' · ');
  return { first: billerName ?? name ?? 'Your bill', second, third: 'Total Amount' };
}

/** Returns the texts for the state of a bill or recharge. `title` is undefined if the state is unknown. */
export function billStateOf(order: Order, subCategory = order.billHistoryDetails?.subCategory) {
  const { tone, bill } = orderStates[stateByStage(order)];
  const title = (billKindOf(subCategory).isRecharge && bill?.recharge) || bill?.title;
  return { tone, title, paragraphs: bill?.paragraphs ?? [] };
}
