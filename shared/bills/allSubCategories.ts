import { needed } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { recordsAt, textAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

interface SubCategory {
  /** As a rule one of `BBPS_CATEGORY_ENUMS`. */
  code: string;
  name: string;
  category?: string;
}

/** Every kind of bill that can be paid. */
export const allSubCategories = createReading({
  request: () =>
    new APIService(API_URLS.getBillSubCategories, {
      queryParams: { category: 'BBPS' },
      service: services.Bill,
      validator: (answer): SubCategory[] =>
        needed(recordsAt('categoryDataResponseList', answer), 'categoryDataResponseList').flatMap(
          (record) => {
            const [code, name] = [textAt('code', record), textAt('name', record)];
            return code && name ? [{ code, name, category: textAt('category', record) }] : [];
          },
        ),
    }).sendRequest(),
});
