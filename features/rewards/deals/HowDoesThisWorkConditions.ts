/** Instructions for using a deal: `ACTIVATE` before its activation, `TRANSACT` afterwards. */
export const HowDoesThisWorkConditions = {
  ACTIVATE: ['Activate the offer from here', 'Transact using Ticking Deals'],
  TRANSACT: ['Click on Transact Now', 'Pay using Quorvel Credit Card within the Activation period'],
} as const;
