/*
 * Loads the categories for the filter of the store orders and reduces each record to its code and
 * title.
 */
import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/**
 * Code of the badge for no filter; `StoreOrders` turns it into an empty question.
 */
export const ALL = 'ALL';

/** Query for the categories by which store purchases can be filtered, including "ALL". */
export const historyTags = createQuery({
  request: () =>
    new APIService(API_URLS.getOrderHistoryTags, {
      queryParams: { service: 'store' },
      validator: (answer) =>
        required(objectsAt('categoryMaster', answer), 'categoryMaster').flatMap((record) => {
          // Skips a record that lacks a code or a title, so one incomplete record doesn't cost the
          // customer the other badges.
          const [code, title] = [stringAt('code', record), stringAt('metadata.title', record)];
          return code && title ? [{ code, title }] : [];
        }),
    }).sendRequest(),
});
