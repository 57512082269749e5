import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Fetches the URL of a notice's document. The URL expires after a while. */
export const fetchNoticeUrl = (dueId: string | undefined, elementId: string): Promise<string> =>
  new APIService(API_URLS.getLRNDocument, {
    queryParams: { dueId: dueId ?? '', elementId },
    validator: (answer) => required(stringAt('fileUrl', answer), 'fileUrl'),
  }).sendRequest();
