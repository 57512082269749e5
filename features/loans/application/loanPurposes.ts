import { required } from '../../../core/errors/basicValidators';
import { stringsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Purposes that the customer can choose from, such as "Travel", in the backend's order. */
export const loanPurposes = createQuery({
  request: () =>
    new APIService(API_URLS.getPlccCategories, {
      validator(answer) {
        const names = stringsAt('categories', answer);
        return required(names?.length ? names : undefined, 'categories');
      },
    }).sendRequest(),
});
