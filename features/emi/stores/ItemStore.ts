/** Types of offers in a store. `apiKey` is the field of the backend's response that contains them. */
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
