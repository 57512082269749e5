import { needed } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

interface Category {
  /** Of `BBPS_CATEGORY_ENUMS`. */
  code: string;
  name: string;
  iconUrl?: string;
  /** Of what kind its billers are. */
  tags?: string;
}

const categoriesIn = (answer: unknown, section: string): Category[] =>
  (recordsAt('', recordAt('', answer)?.[section]) ?? []).flatMap((record) => {
    const [code, name] = [textAt('code', record), textAt('name', record)];
    if (!code || !name) return [];
    return [{ code, name, iconUrl: textAt('iconUrl', record), tags: textAt('tags', record) }];
  });

/** What can be paid, by the titles of its sections. */
export const billCategories = createReading({
  request: () =>
    new APIService(API_URLS.getBillSubCategories, {
      queryParams: { tagged: true },
      service: services.Bill,
      validator(answer) {
        const sections = Object.keys(recordAt('', answer) ?? {})
          .map((title) => ({ title, categories: categoriesIn(answer, title) }))
          .filter(({ categories }) => categories.length > 0);
        return needed(sections.length > 0 ? sections : undefined, 'subCategoryWithTags');
      },
    }).sendRequest(),
});
