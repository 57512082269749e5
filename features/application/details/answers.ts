import type { Names } from '../../../shared/application/details/PersonalDetails';
import { createDraft } from '../../../shared/application/drafts';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import type { OccupationChoice } from './OccupationSelector';

interface Answers {
  /**
   * Names that the applicant has typed: the parents' names, and the applicant's own name if the bank doesn't have it.
   */
  names: Names;
  /** Null if the applicant hasn't chosen a nationality yet. */
  nationality: string | null;
  work: OccupationChoice;
  political: boolean | null;
  maritalStatus: string | null;
  spouse: Names;
  income?: ChoiceItem;
  referralCode: string;
  dob: string;
  gender: string;
}

/** Draft of the three forms with personal details. The draft keeps the input when the applicant goes back. */
export const answers = createDraft<Answers>('details', {
  names: {},
  nationality: null,
  work: { occupation: null, subCategory: null, isComplete: false },
  political: null,
  maritalStatus: null,
  spouse: {},
  income: undefined,
  referralCode: '',
  dob: '',
  gender: 'male',
});
