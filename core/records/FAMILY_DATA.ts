import { createRecord } from './createRecord';

interface FamilyMember {
  mobileNo: string;
  firstName?: string;
  [detail: string]: unknown;
}

interface FamilyData {
  activeRelationships: FamilyMember[] | null;
  newFamilyMembersAllowed: boolean | null;
  /** False hides the way to the family cards. */
  familyScreenToBeShown: boolean | null;
  addOnMembersCount: number | null;
  primaryCardholderName: string | null;
  /** Set when an add-on card is approved; the family dashboard then reloads its cards and clears it. */
  refreshFamilyCardsOnDF: boolean;
}

export const FAMILY_DATA = createRecord<FamilyData>(() => ({
  activeRelationships: null,
  newFamilyMembersAllowed: null,
  familyScreenToBeShown: null,
  addOnMembersCount: null,
  primaryCardholderName: null,
  refreshFamilyCardsOnDF: false,
}));
