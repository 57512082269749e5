import { createGlobalState } from '../../core/records/createGlobalState';
import type { RelationLabel } from './relations';

/** Card type: "FP" is plastic, "FM" is metal. */
export type FamilyCardType = 'FP' | 'FM';

const nobody = () => ({
  /** Phone number with ten digits. */
  phoneNo: null as string | null,
  fName: null as string | null,
  lName: null as string | null,
  /** Monthly spending limit of the invited person, in rupees. */
  limit: null as number | null,
  relationship: null as RelationLabel | null,
  cardType: null as FamilyCardType | null,
});

/** Data of the invitation that the customer is filling in. The pages of the invitation share it. */
export const FamilyInviteState = createGlobalState(nobody);

/** Clears the invitation data, so that the customer can invite another person. */
export const setFamilyInviteDataToNull = () => void Object.assign(FamilyInviteState, nobody());
