/*
 * Requests the bill categories and turns the answer, an object keyed by section title, into an
 * ordered list for the page. The validator runs `categoriesIn` for each title, then removes
 * sections left without categories.
 */
import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

interface Category {
  /** Key of `BBPS_CATEGORY_ENUMS`. */
  code: string;
  name: string;
  iconUrl?: string;
  /** Type of the billers in this category, for analytics. */
  tags?: string;
}

const categoriesIn = (answer: unknown, section: string): Category[] =>
  (objectsAt('', objectAt('', answer)?.[section]) ?? []).flatMap((record) => {
    const [code, name] = [stringAt('code', record), stringAt('name', record)];
    // A tile needs the code for its redirect and the name as its label, so a record without either
    // is dropped. A missing icon or tag is accepted.
    if (!code || !name) return [];
    return [{ code, name, iconUrl: stringAt('iconUrl', record), tags: stringAt('tags', record) }];
  });

/** Fetches the categories of bills, grouped by section title. */
export const billCategories = createQuery({
  request: () =>
    new APIService(API_URLS.getBillSubCategories, {
      queryParams: { tagged: true },
      service: services.Bill,
      validator(answer) {
        const sections = Object.keys(objectAt('', answer) ?? {})
          .map((title) => ({ title, categories: categoriesIn(answer, title) }))
          .filter(({ categories }) => categories.length > 0);
        // An empty list becomes undefined, so `required` reports an error instead of passing on a
        // page without categories.
        return required(sections.length > 0 ? sections : undefined, 'subCategoryWithTags');
      },
    }).sendRequest(),
});
