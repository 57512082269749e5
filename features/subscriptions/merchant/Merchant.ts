import { createMerchantSubscriptionError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { flagAt, idAt, numberAt, recordsAt, textAt, textsAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** Somebody whose subscriptions are sold in the app. */
export interface Merchant {
  itemNo: string;
  name: string;
  merchantIconUrl?: string;
}

export interface MerchantPlan {
  planId?: string;
  name: string;
  /** In rupees. One without a price can be read, but not bought. */
  price?: number;
  priceText: string;
  planUrl?: string;
  /** The most important ones. */
  planBenefits: string[];
  /** All of them can be looked at. */
  showViewAll: boolean;
  benefits: string[];
  payWithRewardsEnabled: boolean;
  /** The address of its terms. */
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

/** A page of the list. One without a number of pages is the last. */
export function merchantPageOf(answer: unknown): { rows: Merchant[]; numberOfPages: number } {
  const items = recordsAt('itemList', answer);
  const numberOfPages = numberAt('numberOfPages', answer);
  known(items ?? numberOfPages, 'keys missing in merchant subscription api store');
  const rows = (items ?? []).flatMap((item) => {
    const [itemNo, name] = [idAt('itemNo', item), textAt('name', item)];
    return itemNo && name ? [{ itemNo, name, merchantIconUrl: textAt('merchantIconUrl', item) }] : [];
  });
  return { rows, numberOfPages: numberOfPages ?? 0 };
}

function planOf(record: unknown): MerchantPlan {
  return {
    planId: idAt('planId', record),
    name: textAt('name', record) ?? 'Subscription',
    price: amountAt('price', record) || undefined,
    priceText: textAt('priceText', record) ?? '',
    planUrl: textAt('planUrl', record),
    planBenefits: textsAt('planBenefits', record) ?? [],
    showViewAll: flagAt('showViewAll', record) === true,
    benefits: textsAt('benefits', record) ?? [],
    payWithRewardsEnabled: flagAt('payWithRewardsEnabled', record) === true,
    description: textAt('description', record),
  };
}

export function merchantPlansOf(answer: unknown): MerchantPlans {
  const plans = recordsAt('plans', answer)?.map(planOf) ?? [];
  const merchant = {
    name: known(textAt('name', answer), 'keys missing in Plans of merchant'),
    iconUrl: textAt('iconUrl', answer),
    shortDescription: textAt('shortDescription', answer),
    plans,
  };
  known(plans[0], 'Plans missing or no plans of merchant in subscription');
  return merchant;
}
