import { needed } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';

/** Who may stand in for the holder of a deposit. */
export const nomineeRelations = createReading({
  request: () =>
    new APIService(API_URLS.fdNomineeRelations, {
      validator: (answer) =>
        needed(recordsAt('relations', answer), 'relations').flatMap((relation): ChoiceItem[] => {
          const [label, code] = [textAt('label', relation), textAt('value', relation)];
          return label && code ? [{ label, enum: code }] : [];
        }),
    }).sendRequest(),
});

interface Nominee {
  relation: string;
  name: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
}

/** Names the nominee; another one takes the place of the first. */
export const saveNominee = (nominee: Nominee) =>
  new APIService(API_URLS.fdNominee, { method: 'POST', body: nominee, successResp: [201] }).sendRequest();
