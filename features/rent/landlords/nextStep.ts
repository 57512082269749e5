/** The page on which a landlord's set-up goes on, by how far it has come. */
const steps = {
  AMOUNT: 'SelectLandlordAddress',
  ADDRESS: 'LandlordDetails',
  PAN_VERIFYING: 'RentPanVerifying',
  PAN_VERIFIED: 'RentPanSuccessful',
  PAN_FAILED: 'RentPanFailed',
  // Another PAN or number has to be entered.
  PAN_BELONGS_TO_CUSTOMER: 'LandlordDetails',
  MOBILE_BELONGS_TO_CUSTOMER: 'LandlordDetails',
  BANK: 'RentAmountConfirmation',
} as const;

type RentStep = (typeof steps)[keyof typeof steps];

/** Nothing for a state that this version doesn't know. */
export const nextStepOf = (rentState = ''): RentStep | undefined =>
  Object.hasOwn(steps, rentState) ? steps[rentState as keyof typeof steps] : undefined;
