import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';

/** Relations that a nominee can have to the holder of the deposit. */
export const nomineeRelations = createQuery({
  request: () =>
    new APIService(API_URLS.fdNomineeRelations, {
      validator(answer) {
        const relations = objectsAt('relations', answer)?.flatMap((relation): ChoiceItem[] => {
          const [label, code] = [stringAt('label', relation), stringAt('value', relation)];
          return label && code ? [{ label, enum: code }] : [];
        });
        return required(relations?.length ? relations : undefined, 'relations');
      },
    }).sendRequest(),
});

interface Nominee {
  relation: string;
  name: string;
  /** Date of birth as "YYYY-MM-DD". */
  dateOfBirth: string;
}

/** Saves the nominee and replaces an earlier one. */
export const saveNominee = (nominee: Nominee) =>
  new APIService(API_URLS.fdNominee, { method: 'POST', body: nominee, successResp: [201] }).sendRequest();
