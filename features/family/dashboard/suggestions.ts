import { listValidator } from '../../../core/errors/basicValidators';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Relative whom the customer could invite to get an add-on card. */
export interface PotentialMember {
  id: string;
  firstName: string;
  lastName: string;
  relationship: string;
  /** Phone number with ten digits. Undefined until the customer has entered or confirmed the number. */
  mobile?: string;
}

export const potentialFamily = createQuery({
  request: () =>
    new APIService(API_URLS.familySuggestions, {
      validator: listValidator,
      formatter: (records) =>
        records.flatMap((record, index): PotentialMember[] => {
          const firstName = stringAt('firstName', record);
          if (!firstName) return [];
          return [
            {
              id: idAt('id', record) ?? `${index}`,
              firstName,
              lastName: stringAt('lastName', record) ?? '',
              relationship: stringAt('relationship', record) ?? '',
            },
          ];
        }),
    }).sendRequest(),
});
