import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** The names that the forms ask for, first and last. */
export interface Names {
  firstName?: string;
  lastName?: string;
  motherFName?: string;
  motherLName?: string;
  fatherFName?: string;
  fatherLName?: string;
  spouseFName?: string;
  spouseLName?: string;
}

/** What the forms hand on to each other, until the last one sends it. */
export interface PersonalDetails extends Names {
  nationality?: string | null;
  occupationType?: string | null;
  subOccupationType?: string | null;
  /** Whether the applicant holds or is close to a high public office. */
  political?: boolean | null;
  maritalStatus?: string | null;
  annualIncome?: string;
  dob?: string;
  gender?: string;
  /** Only who is invited to a card is still asked for it here. */
  pan?: string;
}

export interface DetailsParams extends PersonalDetails {
  /** By detail: false where the bank still lacks it. */
  cardHolderDelta?: Readonly<Record<string, unknown>>;
}

/** Add-on members name themselves; the bank has the name of everybody else. */
const isAddOnMember = () => Number(GLOBAL_DATA.relationshipLevel) === 1;

/** The details as the bank takes them: only what was entered, so that nothing else changes there. */
export function preCardHolderOf(details: PersonalDetails): Record<string, unknown> {
  const { firstName, lastName, political: pepConsent, ...others } = details;
  const sent = { ...others, pepConsent, ...(isAddOnMember() && { firstName, lastName }) };
  const isEntered = (value: unknown) => value !== undefined && value !== null && value !== '';
  return Object.fromEntries(Object.entries(sent).filter(([, value]) => isEntered(value)));
}
