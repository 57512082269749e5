import { needed } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

export const ALL = 'ALL';

/** By what the purchases in the store can be chosen, "ALL" among it. */
export const historyTags = createReading({
  request: () =>
    new APIService(API_URLS.getOrderHistoryTags, {
      queryParams: { service: 'store' },
      validator: (answer) =>
        needed(recordsAt('categoryMaster', answer), 'categoryMaster').flatMap((record) => {
          const [code, title] = [textAt('code', record), textAt('metadata.title', record)];
          return code && title ? [{ code, title }] : [];
        }),
    }).sendRequest(),
});
