/** Instructions for a deal, before and after its activation. */
export const HowDoesThisWorkConditions = {
  ACTIVATE: ['Activate the offer from here', 'Transact using Ticking Deals'],
  TRANSACT: ['Click on Transact Now', 'Pay using Quorvel Credit Card within the Activation period'],
} as const;
