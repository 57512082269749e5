/** Where offers come from, as the backend is asked for them. */
export const offerChannels = {
  /** Nothing is named then. */
  all: '',
  card: 'VISA,QUORVEL_OFFERS',
  emi: 'QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS',
  bankEmi: 'QUORVEL_EMI_BANK',
  network: 'VISA',
} as const;
