/*
 * Defines how merchants are read in pages per category and how one merchant's plans are read. Both
 * requests send the same service value and differ in their parameters and validator, which turns
 * the response into the data or throws.
 */
import { services } from '../../../core/errors/QuorvelError';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createPages } from '../../../core/requests/createPages';
import { createReading } from '../../../core/requests/createReading';
import { type Merchant, merchantPageOf, merchantPlansOf } from './Merchant';

/** The kind that holds all merchants. */
export const ALL = 'ALL';

const service = 'SUBSCRIPTION';
/**
 * Merchants per page; sent with each page request, so page numbers refer to blocks of this size.
 */
const SIZE = 20;

/** The merchants of one kind. */
export const merchants = createPages({
  // `ALL` is never sent as a category: the condition yields `false`, and the query then has only
  // service, page and size.
  request: (categoryCode: string, page) =>
    new APIService(API_URLS.getAllMerchants, {
      queryParams: { service, page, size: SIZE, ...(categoryCode !== ALL && { categoryCode }) },
      service: services.subscribe,
      validator: merchantPageOf,
    }).sendRequest(),
  idOf: ({ itemNo }: Merchant) => itemNo,
});

/** What one merchant sells. */
export const merchantPlans = oncePer((itemNo: string) =>
  createReading({
    // Runs with the `itemNo` of the enclosing call, so one reading belongs to one merchant.
    request: () =>
      new APIService(API_URLS.getMerchantPlans, {
        queryParams: { service, itemNo },
        service: services.subscribe,
        validator: merchantPlansOf,
      }).sendRequest(),
  }),
);
