import { on, reply } from '../handlers';
import { describedGiftCard, giftCards, goods, listedGiftCard, listedGood } from '../records/catalogue';

// What the store shows of what it sells.

on('storeFeatures', 'GET', ({ person }) => {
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
  const card = giftCards.find(({ itemNo }) => itemNo === query.get('itemNo'));
  return card ? describedGiftCard(card, headers.get('host')) : reply(404);
});

on('getProductDetails', 'GET', ({ query, headers }) => {
  const found = goods.find(({ itemNo }) => itemNo === query.get('itemNo'));
  if (query.get('service') !== 'PHYSICAL_GOODS' || !found) return reply(404);
  const listed = listedGood(found, headers.get('host'));
  return {
    ...listed,
    images: [listed.iconUrl],
    deliveryTime: 'Delivery within 5 days',
    shortDescription: `${found.name}, with a guarantee of two years.`,
  };
});
