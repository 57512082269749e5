import { billKindOf } from '../../bills/BBPS_CATEGORY_ENUMS';
import type { Order } from '../Order';
import { orderStates, stateByStage } from '../orderStates';

/** For whom and how much: what people look at before and after they pay. */
export interface BillSummary {
  itemIconUrl?: string;
  /** In rupees. */
  amount?: number | string;
  subCategory?: string;
  /** Whose bill it is. */
  name?: string;
  billerName?: string;
  mobileNumber?: string;
  identifier?: string;
}

/** Of an order; what it doesn't know is taken from what was to be paid. */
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

/** Headline, the line below it, and what the amount is. */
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

/** How a bill or a recharge stands; no title where nobody knows. */
export function billStateOf(order: Order, subCategory = order.billHistoryDetails?.subCategory) {
  const { tone, bill } = orderStates[stateByStage(order)];
  const title = (billKindOf(subCategory).isRecharge && bill?.recharge) || bill?.title;
  return { tone, title, paragraphs: bill?.paragraphs ?? [] };
}
