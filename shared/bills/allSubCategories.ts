import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { memoize } from '../../core/helpers/memoize';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

interface SubCategory {
  /** Code of the category, usually one of the codes in `BBPS_CATEGORY_ENUMS`. */
  code: string;
  name: string;
  /** Display name, if it differs from `name`. */
  description?: string;
  category?: string;
}

/** Returns the query for the categories of bills ("BBPS"), or of merchants with subscriptions ("SUBSCRIPTION"). */
export const subCategoriesOf = memoize((category: 'BBPS' | 'SUBSCRIPTION') =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getBillSubCategories, {
        queryParams: { category },
        service: category === 'BBPS' ? services.Bill : services.subscribe,
        validator: (answer): SubCategory[] =>
          required(objectsAt('categoryDataResponseList', answer), 'categoryDataResponseList').flatMap(
            (record) => {
              const [code, name] = [stringAt('code', record), stringAt('name', record)];
              return code && name
                ? [
                    {
                      code,
                      name,
                      description: stringAt('description', record),
                      category: stringAt('category', record),
                    },
                  ]
                : [];
            },
          ),
      }).sendRequest(),
  }),
);

export const allSubCategories = subCategoriesOf('BBPS');
