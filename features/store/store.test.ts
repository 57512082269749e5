/*
 * Checks the store's data loading and state: suggested gift card amounts, vouchers, categories,
 * the goods list, search, available services and the savings text of a product page. A test sets
 * up a sandbox response or customer first, then calls the real code and compares the result, the
 * state or the requests that were sent. A mocked response is meant for the next request with its
 * key, so it must be set right before the call that should receive it.
 */
import { screen } from '@testing-library/react-native';
import { mockNextResponse, personNamed, requests, signInAs } from '../../sandbox/testing';
import { pointsOffer } from '../../shared/store/points/pointsOffer';
import { getDetails } from '../../shared/store/products/getDetails';
import { Service } from '../../shared/store/Service';
import { renderScreen } from '../../ui/testing/renderScreen';
import { getVouchers } from './giftCards/getVouchers';
import { suggestedAmounts } from './giftCards/suggestedAmounts';
import { voucherCategories } from './giftCards/voucherCategories';
import PhysicalGoodDetails from './goods/PhysicalGoodDetails';
import { useGoodsList } from './goods/useGoodsList';
import { searchProduct } from './products/searchProduct';

// Renders nothing in place of the native web view, which Jest can't run. Jest's Babel plugin moves
// this call above the imports, so it takes effect before a screen loads the module.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

beforeEach(() => signInAs('asha'));

// Fixed amounts take precedence over the range and lose their duplicates: [500, 1000, 500] gives
// [500, 1000]. Without limits and fixed amounts, nothing is suggested.
test.each([
  [100, 10000, [], [2500, 5000, 7500, 10000]],
  [100, 5000, [], [1500, 2500, 3500, 5000]],
  [1000, 2000, [], [1000, 1500, 2000]],
  [100, 7000, [], [2500, 5000, 7000]],
  [100, 300, [], [100, 300]],
  [100, 10000, [500, 1000, 500], [500, 1000]],
  [undefined, undefined, [], []],
])(
  'for a gift card with amounts from %s to %s and the fixed amounts %j, the page suggests the amounts %j',
  (minPrice, maxPrice, denominationPriceList, amounts) => {
    expect(suggestedAmounts({ minPrice, maxPrice, denominationPriceList })).toEqual(amounts);
  },
);

test('in requests for gift cards, the first page has the number 1, not 0', async () => {
  const { vouchersByCategory, numberOfPages } = await getVouchers(undefined, { size: 4 });
  expect([vouchersByCategory.length, numberOfPages]).toEqual([4, 3]);
  expect((await getVouchers('toys')).vouchersByCategory).toEqual([]);
  // A successful response without the list must reject. Otherwise it would look the same as the
  // empty category `toys` above.
  mockNextResponse({ key: 'storeVouchersByCategory', status: 200, body: {} });
  await expect(getVouchers('books')).rejects.toThrow('itemList');
  expect(requests('storeAllVouchers')[0].query).toMatchObject({ page: '1', code: 'all' });
});

test('the category "All" is the first gift card category', async () => {
  const metadata = { activeColor: '#fff000' };
  // The string `nonsense` isn't a category object. It must be dropped without losing the valid
  // entry before it, so `others` ends up empty.
  const categoryDataList = [{ code: 'x', name: 'X', metadata }, 'nonsense'];
  mockNextResponse({ key: 'storeCategories', status: 200, body: { categoryDataList } });
  const [all, x, ...others] = await voucherCategories.fetch();
  expect(all).toMatchObject({ code: 'all', name: 'All' });
  // Compares the two categories with each other, not with `metadata`, so this passes for whatever
  // colour they share.
  expect(x).toMatchObject({ code: 'x', activeColor: all.activeColor });
  expect(others).toEqual([]);
});

test('if `getProductList` is called twice at once, it loads only one page of store products', async () => {
  const { getProductList, reset } = useGoodsList.getState();
  // Both calls start before a response arrives. If the second one weren't ignored, a second page
  // could raise `pageNumber` above 1.
  await Promise.all([getProductList(), getProductList()]);
  expect(useGoodsList.getState()).toMatchObject({ pageNumber: 1, productList: { length: 10 } });

  mockNextResponse({ key: 'getProductList', status: 500 });
  await getProductList();
  expect(useGoodsList.getState()).toMatchObject({ pageNumber: 1, hasFailed: true });
  // Not awaited on purpose: `reset` has to run while the request is still open. The late response
  // must then leave the list unset.
  const late = getProductList();
  reset();
  await late;
  expect(useGoodsList.getState()).toMatchObject({ pageNumber: 0, productList: undefined, isLoading: false });
});

test('a response without a list of store products is an error, not an empty store', async () => {
  mockNextResponse({ key: 'getProductList', status: 200, body: {} });
  await useGoodsList.getState().getProductList();
  expect(useGoodsList.getState()).toMatchObject({ productList: undefined, hasFailed: true });
  mockNextResponse({ key: 'storeItem', status: 200, body: {} });
  await expect(getDetails('101', 'STORE')).rejects.toThrow('name or minPrice');
});

test('an empty search result in the store isn’t an error, but a failed search is', async () => {
  expect(await searchProduct('teapot', 'Physical Goods')).not.toHaveLength(0);
  expect(await searchProduct('zzz')).toEqual([]);
  mockNextResponse({ key: 'searchProduct', status: 0 });
  await expect(searchProduct('books')).rejects.toThrow();
});

test('if the app checks the availability of several store services at once, the list of services is fetched only once', async () => {
  // Replaces the customer from `beforeEach`, because the expected availability below is that of
  // `pooja`.
  await signInAs('pooja');
  const services = ['VOUCHER', 'SUBSCRIPTION', 'BBPS'] as const;
  // `map` calls the function without its `Service` receiver, so it must work without `this`. The
  // result has three states, and `undefined` is distinct from `false`.
  expect(await Promise.all(services.map(Service.checkIfServiceAvailable))).toEqual([true, false, undefined]);
  expect(requests('storeFeatures')).toHaveLength(1);
});

test('the page of a product shows the savings with the reward points that the customer still has', async () => {
  // The offer is loaded before the balance changes, so the text must follow the current 400
  // points. Here 4 points are worth ₹ 1, which gives ₹ 100.
  await pointsOffer('PHYSICAL_GOODS').ensureData();
  personNamed('asha').rewardPoints = 400;
  renderScreen(PhysicalGoodDetails, { itemNo: '201' });
  await screen.findByText('Save ₹ 100 with 400 reward points.');
});
