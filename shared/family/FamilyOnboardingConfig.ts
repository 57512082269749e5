import { createRecord } from '../../core/records/createRecord';

/** What the screens of an invited family member hand to each other, and where the member's states lead. */
export const FamilyOnboardingConfig = {
  data: createRecord(() => ({
    secondaryData: null as Record<string, unknown> | null,
    /** The answer that names the details still to be asked. */
    deltaData: null as unknown,
    primaryName: null as string | null,
    addonLimit: null as number | null,
  })),
  config: {},
  /** The backend's codes for where the member stands. */
  status: { FAMILY_ACCEPT_INVITE: 30, FAMILY_APPROVAL_PENDING: 501, FAMILY_DELIVERY_ADDRESS: 53 },
  screens: {
    FAMILY_SECONDARY_CONFIRM_DETAILS: 'FamilyOnboardingConfirm',
    FAMILY_OFFER_SCREEN: 'FamilyOfferScreen',
    FAMILY_ADDRESS_SCREEN: 'FamilyAddressSelection',
    FAMILY_APPROVAL_PENDING_SCREEN: 'FamilyApprovalPending',
  },
} as const;
