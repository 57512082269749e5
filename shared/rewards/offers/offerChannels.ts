/** Kinds of offers that the app can fetch. The values are sent in the URL parameter `channelList`. */
export const offerChannels = {
  /** The value is empty, because the backend returns all offers if the URL has no `channelList`. */
  all: '',
  card: 'VISA,QUORVEL_OFFERS',
  emi: 'QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS',
  bankEmi: 'QUORVEL_EMI_BANK',
  network: 'VISA',
} as const;
