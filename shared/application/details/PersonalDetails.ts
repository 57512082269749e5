import { isAddOnHolder } from '../../../core/session/cardHolder';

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

/**
 * Personal details of the applicant. Each form adds its values and passes the object on, and the last form sends it.
 */
export interface PersonalDetails extends Names {
  nationality?: string | null;
  occupationType?: string | null;
  subOccupationType?: string | null;
  /** True if the applicant holds a high public office or is close to someone who does (politically exposed person). */
  political?: boolean | null;
  maritalStatus?: string | null;
  annualIncome?: string;
  dob?: string;
  gender?: string;
  /** Only add-on card holders enter their PAN together with these details. */
  pan?: string;
}

export interface DetailsParams extends PersonalDetails {
  /** Maps each detail, such as "nationality", to false if the bank doesn't have it yet. */
  cardHolderDelta?: Readonly<Record<string, unknown>>;
}

/**
 * Converts the details to the format of the bank. Empty values are left out, so that they don't overwrite existing
 * ones.
 */
export function preCardHolderOf(details: PersonalDetails): Record<string, unknown> {
  const { firstName, lastName, political: pepConsent, ...others } = details;
  // Only add-on card holders enter their own names, because the bank already has the names of all other applicants.
  const sent = { ...others, pepConsent, ...(isAddOnHolder() && { firstName, lastName }) };
  const isEntered = (value: unknown) => value !== undefined && value !== null && value !== '';
  return Object.fromEntries(Object.entries(sent).filter(([, value]) => isEntered(value)));
}
