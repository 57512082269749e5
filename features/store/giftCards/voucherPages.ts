import { createInfiniteQuery } from '../../../core/requests/createInfiniteQuery';
import { getVouchers } from './getVouchers';

/** The gift cards of one category, or of all. */
export const voucherPages = createInfiniteQuery({
  request: async (category: string, page) => {
    // They count their pages from 1.
    const { vouchersByCategory, numberOfPages } = await getVouchers(category, { page: page + 1 });
    return { rows: vouchersByCategory, numberOfPages };
  },
  idOf: ({ itemNo }) => itemNo,
});
