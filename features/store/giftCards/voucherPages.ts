import { createInfiniteQuery } from '../../../core/requests/createInfiniteQuery';
import { getVouchers } from './getVouchers';

/** Paginated gift cards of one category, or of all categories. */
export const voucherPages = createInfiniteQuery({
  request: async (category: string, page) => {
    // The backend's page numbers start at 1, those of `createInfiniteQuery` at 0.
    const { vouchersByCategory, numberOfPages } = await getVouchers(category, { page: page + 1 });
    return { rows: vouchersByCategory, numberOfPages };
  },
  idOf: ({ itemNo }) => itemNo,
});
