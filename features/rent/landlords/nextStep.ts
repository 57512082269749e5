/** Next page of a landlord's setup, for each state that the backend sends. */
const steps = {
  AMOUNT: 'SelectLandlordAddress',
  ADDRESS: 'LandlordDetails',
  PAN_VERIFYING: 'RentPanVerifying',
  PAN_VERIFIED: 'RentPanSuccessful',
  PAN_FAILED: 'RentPanFailed',
  // The customer has entered their own PAN or mobile number instead of the landlord's, and must correct it.
  PAN_BELONGS_TO_CUSTOMER: 'LandlordDetails',
  MOBILE_BELONGS_TO_CUSTOMER: 'LandlordDetails',
  BANK: 'RentAmountConfirmation',
} as const;

type RentStep = (typeof steps)[keyof typeof steps];

/** Returns the page that continues the setup of a landlord. Returns undefined if `rentState` is unknown. */
export const nextStepOf = (rentState = ''): RentStep | undefined =>
  Object.hasOwn(steps, rentState) ? steps[rentState as keyof typeof steps] : undefined;
