/** What a merchant's store offers; `apiKey` is the field of the store's record that holds it. */
export const ItemStore = {
  storeTypes: {
    inStore: {
      id: 0,
      name: 'In-Store',
      headerText: 'Offers available in store',
      type: 'inStore',
      apiKey: 'offers',
    },
    giftCard: {
      id: 1,
      name: 'Gift Card',
      headerText: 'Gift cards available in store',
      type: 'giftCard',
      apiKey: 'storeGifts',
    },
  },
} as const;
