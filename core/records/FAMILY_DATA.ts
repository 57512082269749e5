import { createRecord } from './createRecord';

/** Somebody with a card on the customer's account, or on the way to one. */
export interface FamilyMember {
  /** The backend's own name for this person; none before the invitation is accepted. */
  realId?: string;
  firstName?: string;
  mobileNo?: string;
  /** "ACTIVATED" has a card. */
  status?: string;
  /** "SISTER" */
  relationshipType?: string;
}

interface FamilyData {
  activeRelationships: FamilyMember[] | null;
  newFamilyMembersAllowed: boolean | null;
  /** False hides the way to the family cards. */
  familyScreenToBeShown: boolean | null;
  addOnMembersCount: number | null;
  primaryCardholderName: string | null;
}

export const FAMILY_DATA = createRecord<FamilyData>(() => ({
  activeRelationships: null,
  newFamilyMembersAllowed: null,
  familyScreenToBeShown: null,
  addOnMembersCount: null,
  primaryCardholderName: null,
}));
