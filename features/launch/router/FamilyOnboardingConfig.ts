/** Where the states of an invited family member lead. */
export const FamilyOnboardingConfig = {
  /** The backend's codes for where the member stands. */
  status: { FAMILY_ACCEPT_INVITE: 30, FAMILY_APPROVAL_PENDING: 501, FAMILY_DELIVERY_ADDRESS: 53 },
  screens: {
    FAMILY_OFFER_SCREEN: 'FamilyOfferScreen',
    FAMILY_ADDRESS_SCREEN: 'FamilyAddressSelection',
    FAMILY_APPROVAL_PENDING_SCREEN: 'FamilyApprovalPending',
  },
} as const;
