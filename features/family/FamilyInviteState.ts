import { createGlobalState } from '../../core/records/createGlobalState';
import type { RelationLabel } from './relations';

/** Card type: "FP" is plastic, "FM" is metal. */
export type FamilyCardType = 'FP' | 'FM';

const nobody = () => ({
  phoneNo: null as string | null,
  fName: null as string | null,
  lName: null as string | null,
  /** Monthly spending limit of the invited person, in rupees. */
  limit: null as number | null,
  relationship: null as RelationLabel | null,
  cardType: null as FamilyCardType | null,
});

/** Invitation that the customer is filling in. All pages of the invitation form share this data. */
export const FamilyInviteState = createGlobalState(nobody);

export const setFamilyInviteDataToNull = () => void Object.assign(FamilyInviteState, nobody());
