import { on } from '../handlers';

// What merchants give to who pays with the card.

const offer = (offerId: string, merchantName: string, offerTitle: string, more: object = {}) => ({
  key: offerId,
  data: { offerId, merchantName, offerTitle, randomImageIndex: Number(offerId.slice(2)) % 4, ...more },
});

const offers: Readonly<Record<string, () => object[]>> = {
  'VISA,QUORVEL_OFFERS': () => [
    offer('o-1', 'Sahyadri Books', '10% off on everything above ₹ 1,000', {
      topBrand: true,
      newReleaseBannerActive: true,
    }),
    offer('o-2', 'Blue Lantern Cafe', 'A second coffee for free', {
      topBrand: true,
      newReleaseBannerActive: true,
    }),
    offer('o-3', 'Himalaya Travels', '₹ 500 off on trains', { newReleaseBannerActive: false }),
    offer('o-4', 'Annapurna Stores', '5% off on weekdays', { newReleaseBannerActive: true }),
  ],
  QUORVEL_EMI_BANK: () => [
    offer('e-1', 'Kaveri Electronics', '16% off on televisions', { category: ['Electronics'] }),
    offer('e-2', 'Malabar Furniture House', '16% off on sofas and beds', { category: ['Home', 'Furniture'] }),
    offer('e-3', 'Nilgiri Cycles', '16% off on everything that rolls', { category: ['Sports'] }),
    offer('e-4', 'Deccan Mobiles', '16% off on phones', { category: ['Electronics', 'Mobiles'] }),
    offer('e-5', 'A merchant that names no category', 'Up to 16% off'),
  ],
};

on('offers', 'GET', ({ query }) => ({ offersData: offers[query.get('channelList') ?? '']?.() ?? [] }));
