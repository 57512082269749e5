/*
 * Answers the store's browsing and search requests from fixed lists of gift cards, plans, goods
 * and merchants. The `service` parameter often decides which list is used. A handler filters the
 * list and converts its records to the response format, and the longer lists then go through
 * `pageOf`. Picture addresses are built from the request's Host header. The handlers only read the
 * lists, so the order of requests doesn't matter.
 */
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import {
  describedGiftCard,
  describedPlan,
  type GiftCard,
  giftCards,
  goods,
  listedGiftCard,
  listedGood,
  plans,
} from '../records/catalogue';
import { merchants, plansOfMerchant } from '../records/merchants';

// Simulates the backend endpoints for the products that the app's store sells.

on('storeFeatures', 'GET', ({ person }) => {
  // A new customer gets `SUBSCRIPTION` as a disabled category, but `BBPS` is left out of the list
  // completely.
  const isNew = person.name === 'pooja';
  const codes = ['STORE', 'VOUCHER', 'PHYSICAL_GOODS', 'FACILITIES', 'INSURANCE', 'RECHARGES', 'RENT'];
  return {
    categoryMaster: [
      ...codes.map((code) => ({ code, disabled: false })),
      { code: 'SUBSCRIPTION', disabled: isNew },
      ...(isNew ? [] : [{ code: 'BBPS', disabled: false }]),
    ],
  };
});

on('storeItem', 'GET', ({ query, headers }) => {
  const host = headers.get('host');
  // Without an `itemNo` parameter, `query.get` returns null, which matches no item, so the reply
  // is 404.
  const isMeant = ({ itemNo }: { itemNo: string }) => itemNo === query.get('itemNo');
  if (query.get('service') === 'FACILITIES') {
    const plan = plans.find(isMeant);
    return plan ? describedPlan(plan, host) : reply(404);
  }
  const card = giftCards.find(isMeant);
  return card ? describedGiftCard(card, host) : reply(404);
});

/**
 * `colours` holds the active colour and then the inactive one. A category without colours, such as
 * `fun`, gets empty metadata.
 */
const categories = [
  { code: 'books', name: 'Books', glyph: 'receipt-blue', colours: ['#E8EDFF', '#F3F5FA'] },
  { code: 'shopping', name: 'Food and shopping', glyph: 'store-amber', colours: ['#FFF3DC', '#F3F5FA'] },
  { code: 'home', name: 'Home', glyph: 'home-green', colours: ['#E3F6EC', '#F3F5FA'] },
  { code: 'fun', name: 'Music and films', glyph: 'play-arrow-blue' },
];

on('storeCategories', 'GET', ({ headers }) => ({
  categoryDataList: categories.map(({ code, name, glyph, colours }) => ({
    code,
    name,
    iconUrl: pictureAddress(headers.get('host'), `icons/${glyph}`),
    metadata: colours ? { activeColor: colours[0], inActiveColor: colours[1] } : {},
  })),
}));

const listed = (cards: readonly GiftCard[], headers: Headers) =>
  cards.map((card) => listedGiftCard(card, headers.get('host')));

/**
 * Returns one page of a product list. `first` is the number of the first page: 1 for gift cards, 0 for all other
 * products.
 */
function pageOf<Item>(items: readonly Item[], query: URLSearchParams, first = 0) {
  const size = Number(query.get('size') ?? 10);
  // For gift cards, page 2 with size 10 starts at (2 - 1) * 10 = 10. For other products, page 2
  // starts at 20. Without a `page` parameter, the first page is returned. A page after the end has
  // an empty list, and an empty product list has 0 pages.
  const start = (Number(query.get('page') ?? first) - first) * size;
  return { itemList: items.slice(start, start + size), numberOfPages: Math.ceil(items.length / size) };
}

on('storeAllVouchers', 'GET', ({ query, headers }) => pageOf(listed(giftCards, headers), query, 1));
on('storeVouchersByCategory', 'GET', ({ query, headers }) => {
  // Plans aren't filtered by `code`, and their pages are counted from 0, unlike those of the gift
  // cards below.
  if (query.get('service') === 'FACILITIES')
    return pageOf(
      plans.map((plan) => describedPlan(plan, headers.get('host'))),
      query,
    );
  const ofCategory = giftCards.filter(({ category }) => category === query.get('code'));
  return pageOf(listed(ofCategory, headers), query, 1);
});
// A gift card counts as trending if it has at least one tag.
on('storeTrendingVouchers', 'GET', ({ headers }) => ({
  trendingVoucherResponseList: listed(
    giftCards.filter(({ tags }) => tags.length > 0),
    headers,
  ),
}));
on<{ searchKey: string; type?: string }>('searchProduct', 'POST', ({ body, headers }) => {
  // Ignores case and finds the key anywhere in the name. An empty key matches every name.
  const isMeant = ({ name }: { name: string }) => name.toLowerCase().includes(body.searchKey.toLowerCase());
  return body.type === 'Physical Goods'
    ? goods.filter(isMeant).map((good) => listedGood(good, headers.get('host')))
    : listed(giftCards.filter(isMeant), headers);
});

/**
 * Subscriptions and goods have the same endpoints. Requests for subscriptions have the parameter
 * `service=SUBSCRIPTION`.
 */
const isSubscription = (query: URLSearchParams) => query.get('service') === 'SUBSCRIPTION';

on('getProductList', 'GET', ({ query, headers }) => {
  if (isSubscription(query)) {
    const code = query.get('categoryCode');
    // Without a category code, all merchants are listed. In this block, `listed` hides the helper
    // of the same name.
    const listed = merchants.filter(({ category }) => !code || category === code);
    // `icon` is taken out of the record, and the app gets the full picture address instead.
    return pageOf(
      listed.map(({ icon, ...merchant }) => ({
        ...merchant,
        merchantIconUrl: pictureAddress(headers.get('host'), icon),
      })),
      query,
    );
  }
  if (query.get('service') !== 'PHYSICAL_GOODS') return reply(404);
  return pageOf(
    goods.map((good) => listedGood(good, headers.get('host'))),
    query,
  );
});

// Pin codes that start with 411 are served: 411016 is, 400001 isn't.
on('storeIsServiceable', 'GET', ({ query }) => ({ success: query.get('pinCode')?.startsWith('411') }));

on('getProductDetails', 'GET', ({ query, headers }) => {
  if (isSubscription(query)) {
    const merchant = merchants.find(({ itemNo }) => itemNo === query.get('itemNo'));
    if (!merchant) return reply(404);
    // The URL begins with a space, because some image URLs of the real backend do.
    const iconUrl = ` ${pictureAddress(headers.get('host'), merchant.icon)}`;
    // The plans reuse `iconUrl`, so `planUrl` begins with a space too.
    return {
      name: merchant.name,
      iconUrl,
      shortDescription: 'As long as you like, wherever you are',
      plans: plansOfMerchant(merchant).map((plan) => ({ ...plan, planUrl: iconUrl })),
    };
  }
  const found = goods.find(({ itemNo }) => itemNo === query.get('itemNo'));
  if (query.get('service') !== 'PHYSICAL_GOODS' || !found) return reply(404);
  const listed = listedGood(found, headers.get('host'));
  return {
    ...listed,
    images: [listed.iconUrl],
    deliveryTime: 'Delivery within 7 days',
    shortDescription: 'New, in its original box.',
  };
});
