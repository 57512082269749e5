import { createStore } from '../../../core/stores/createStore';
import type { Names } from '../../../shared/application/details/PersonalDetails';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import type { OccupationChoice } from './OccupationSelector';

interface Answers {
  work: OccupationChoice;
  /** Null: not answered yet. */
  political: boolean | null;
  maritalStatus: string | null;
  spouse: Names;
  income?: ChoiceItem;
  dob: string;
  gender: string;
}

/**
 * What is entered on the forms behind the first one. Whoever goes back to correct a name finds it again: a woman would
 * be a man otherwise, for that is what the last form begins with.
 */
export const useAnswers = createStore<Answers>(() => ({
  work: { occupation: null, subCategory: null, isComplete: false },
  political: null,
  maritalStatus: null,
  spouse: {},
  income: undefined,
  dob: '',
  gender: 'male',
}));
