import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** In which city a pin code lies; nothing where nobody knows, and people type it. */
export const fetchCity = (pincode: string): Promise<string | undefined> =>
  new APIService(API_URLS.autofillLocality, {
    queryParams: { pincode },
    validator: (answer) => textAt('city', answer),
  })
    .sendRequest()
    .catch(() => undefined);
