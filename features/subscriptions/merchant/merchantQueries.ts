/*
 * Loads the merchants page by page for each category, and the plans of a single merchant.
 * Responses pass through the validators from `Merchant`, so a response without a usable list fails
 * instead of reaching a page.
 */
import { services } from '../../../core/errors/QuorvelError';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createInfiniteQuery } from '../../../core/requests/createInfiniteQuery';
import { createQuery } from '../../../core/requests/createQuery';
import { type Merchant, merchantPageOf, merchantPlansOf } from './Merchant';

/** Category code that selects all merchants. */
export const ALL = 'ALL';

const service = 'SUBSCRIPTION';
const SIZE = 20;

export const merchants = createInfiniteQuery({
  // For `ALL` the category code is left out of the query, because spreading `false` adds nothing.
  request: (categoryCode: string, page) =>
    new APIService(API_URLS.getAllMerchants, {
      queryParams: { service, page, size: SIZE, ...(categoryCode !== ALL && { categoryCode }) },
      service: services.subscribe,
      validator: merchantPageOf,
    }).sendRequest(),
  // Works as a key because `merchantPageOf` leaves out entries without an `itemNo`.
  idOf: ({ itemNo }: Merchant) => itemNo,
});

/**
 * One query per merchant, so callers with the same `itemNo` share its data.
 */
export const merchantPlans = memoize((itemNo: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getMerchantPlans, {
        queryParams: { service, itemNo },
        service: services.subscribe,
        validator: merchantPlansOf,
      }).sendRequest(),
  }),
);
