import { createGlobalState } from '../../core/records/createGlobalState';
import type { RelationLabel } from './relations';

/** "FP" plastic, "FM" metal. */
export type FamilyCardType = 'FP' | 'FM';

const nobody = () => ({
  /** Ten digits. */
  phoneNo: null as string | null,
  fName: null as string | null,
  lName: null as string | null,
  /** What this person may spend in a month, in rupees. */
  limit: null as number | null,
  relationship: null as RelationLabel | null,
  cardType: null as FamilyCardType | null,
});

/** Who is being invited to a card, from page to page. */
export const FamilyInviteState = createGlobalState(nobody);

/** Before somebody else is invited. */
export const setFamilyInviteDataToNull = () => void Object.assign(FamilyInviteState, nobody());
