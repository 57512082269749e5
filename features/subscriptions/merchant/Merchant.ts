import { createMerchantSubscriptionError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { booleanAt, idAt, numberAt, objectsAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** Merchant whose subscriptions are sold in the app. */
export interface Merchant {
  itemNo: string;
  name: string;
  merchantIconUrl?: string;
}

export interface MerchantPlan {
  planId?: string;
  name: string;
  /** Price in rupees. A plan without a price is shown but can't be bought. */
  price?: number;
  priceText: string;
  planUrl?: string;
  /** Most important benefits. */
  planBenefits: string[];
  /** True if the customer can open the list of all benefits. */
  showViewAll: boolean;
  benefits: string[];
  payWithRewardsEnabled: boolean;
  /** URL of the plan's terms, although the field is named `description`. */
  description?: string;
}

export interface MerchantPlans {
  name: string;
  iconUrl?: string;
  shortDescription?: string;
  plans: MerchantPlan[];
}

function known<Value>(value: Value | undefined, message: string): Value {
  if (value === undefined) throw createMerchantSubscriptionError(message, errorNames.MissingValues);
  return value;
}

/** Parses a page of the merchant list. A page without `numberOfPages` counts as the last one. */
export function merchantPageOf(answer: unknown): { rows: Merchant[]; numberOfPages: number } {
  const items = objectsAt('itemList', answer);
  const numberOfPages = numberAt('numberOfPages', answer);
  known(items ?? numberOfPages, 'keys missing in merchant subscription api store');
  const rows = (items ?? []).flatMap((item) => {
    const [itemNo, name] = [idAt('itemNo', item), stringAt('name', item)];
    return itemNo && name ? [{ itemNo, name, merchantIconUrl: stringAt('merchantIconUrl', item) }] : [];
  });
  return { rows, numberOfPages: numberOfPages ?? 0 };
}

function planOf(record: unknown): MerchantPlan {
  return {
    planId: idAt('planId', record),
    name: stringAt('name', record) ?? 'Subscription',
    price: amountAt('price', record) || undefined,
    priceText: stringAt('priceText', record) ?? '',
    planUrl: stringAt('planUrl', record),
    planBenefits: stringsAt('planBenefits', record) ?? [],
    showViewAll: booleanAt('showViewAll', record) === true,
    benefits: stringsAt('benefits', record) ?? [],
    payWithRewardsEnabled: booleanAt('payWithRewardsEnabled', record) === true,
    description: stringAt('description', record),
  };
}

export function merchantPlansOf(answer: unknown): MerchantPlans {
  const plans = objectsAt('plans', answer)?.map(planOf) ?? [];
  const merchant = {
    name: known(stringAt('name', answer), 'keys missing in Plans of merchant'),
    iconUrl: stringAt('iconUrl', answer),
    shortDescription: stringAt('shortDescription', answer),
    plans,
  };
  known(plans[0], 'Plans missing or no plans of merchant in subscription');
  return merchant;
}
