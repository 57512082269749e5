import { needed } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { recordsAt, textAt } from '../../core/helpers/lookups';
import { oncePer } from '../../core/helpers/oncePer';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

interface SubCategory {
  /** As a rule one of `BBPS_CATEGORY_ENUMS`. */
  code: string;
  name: string;
  /** In words, where these differ from the name. */
  description?: string;
  category?: string;
}

/** By what the bills, or the merchants of subscriptions, are told apart. */
export const subCategoriesOf = oncePer((category: 'BBPS' | 'SUBSCRIPTION') =>
  createReading({
    request: () =>
      new APIService(API_URLS.getBillSubCategories, {
        queryParams: { category },
        service: category === 'BBPS' ? services.Bill : services.subscribe,
        validator: (answer): SubCategory[] =>
          needed(recordsAt('categoryDataResponseList', answer), 'categoryDataResponseList').flatMap(
            (record) => {
              const [code, name] = [textAt('code', record), textAt('name', record)];
              return code && name
                ? [
                    {
                      code,
                      name,
                      description: textAt('description', record),
                      category: textAt('category', record),
                    },
                  ]
                : [];
            },
          ),
      }).sendRequest(),
  }),
);

/** Every kind of bill that can be paid. */
export const allSubCategories = subCategoriesOf('BBPS');
