import { needed } from '../../core/errors/basicValidators';
import { recordsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { type FdAccount, FdDetailsState } from './FdDetailsState';

/** The deposits behind the card. */
export const deposits = createReading({
  request: () =>
    new APIService(API_URLS.fdDetails, {
      validator: (answer): FdAccount[] => needed(recordsAt('accountInquiry', answer), 'deposits'),
    }).sendRequest(),
  keep(accounts) {
    FdDetailsState.data = accounts;
  },
  // The bank may have made it meanwhile.
  isKept: () => !FdDetailsState.data?.some(({ status }) => status === 'PENDING'),
});
