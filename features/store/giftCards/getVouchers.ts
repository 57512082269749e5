import { numberAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { itemsOf } from '../../../shared/store/products/itemsOf';

export const ALL_CATEGORIES = 'all';

/** Fetches one page of the gift cards in a category. Page numbers start at 1. */
export const getVouchers = (code: string = ALL_CATEGORIES, { page = 1, size = 10 } = {}) =>
  new APIService(code === ALL_CATEGORIES ? API_URLS.storeAllVouchers : API_URLS.storeVouchersByCategory, {
    queryParams: { service: 'STORE', page, size, code },
    validator: (answer) => ({
      vouchersByCategory: itemsOf(answer),
      numberOfPages: Math.max(0, numberAt('numberOfPages', answer) ?? 0),
    }),
  }).sendRequest();
