import { needed } from '../../../core/errors/basicValidators';
import { textsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** What a loan can be for, in the company's order. */
export const loanPurposes = createReading({
  request: () =>
    new APIService(API_URLS.getPlccCategories, {
      validator(answer) {
        const names = textsAt('categories', answer);
        return needed(names?.length ? names : undefined, 'categories');
      },
    }).sendRequest(),
});
