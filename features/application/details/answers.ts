import type { Names } from '../../../shared/application/details/PersonalDetails';
import { createDraft } from '../../../shared/application/drafts';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import type { OccupationChoice } from './OccupationSelector';

interface Answers {
  /** The applicant's own only where nobody knows it yet. */
  names: Names;
  /** Null: not answered yet. */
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

/**
 * What is entered on the three forms. A customer who goes back to correct a name finds it again: a woman would be a man
 * otherwise, for that is what the last form begins with.
 */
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
