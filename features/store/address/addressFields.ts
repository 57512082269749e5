import { needed } from '../../../core/errors/basicValidators';
import { recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** What the form asks of an address, field by field. */
export const addressFields = createReading({
  request: () =>
    new APIService(API_URLS.getAddressFields, {
      validator: (answer) => needed(recordsAt('fieldsMetadataList', answer), 'fieldsMetadataList'),
    }).sendRequest(),
});
