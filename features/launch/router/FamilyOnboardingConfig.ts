export const FamilyOnboardingConfig = {
  /** Account states, as the backend sends them. */
  status: { FAMILY_ACCEPT_INVITE: 30, FAMILY_APPROVAL_PENDING: 501, FAMILY_DELIVERY_ADDRESS: 53 },
  screens: {
    FAMILY_OFFER_SCREEN: 'FamilyOfferScreen',
    FAMILY_ADDRESS_SCREEN: 'FamilyAddressSelection',
    FAMILY_APPROVAL_PENDING_SCREEN: 'FamilyApprovalPending',
  },
} as const;
