/** Sources of offers, as values of the backend's `channelList` parameter. */
export const offerChannels = {
  /** All channels. The value is empty, because the backend returns all offers if the parameter is missing. */
  all: '',
  card: 'VISA,QUORVEL_OFFERS',
  emi: 'QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS',
  bankEmi: 'QUORVEL_EMI_BANK',
  network: 'VISA',
} as const;
