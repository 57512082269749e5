/*
 * Requests the address of one document and takes it from `fileUrl` in the answer. A missing due id
 * is sent as an empty string.
 */
import { needed } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Where one letter can be read, for a while. */
export const noticeAddress = (dueId: string | undefined, elementId: string): Promise<string> =>
  new APIService(API_URLS.getLRNDocument, {
    queryParams: { dueId: dueId ?? '', elementId },
    validator: (answer) => needed(textAt('fileUrl', answer), 'fileUrl'),
  }).sendRequest();
