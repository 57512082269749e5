import { needed, recordValidator } from '../../../core/errors/basicValidators';
import { checkForKey, recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { type Offer, offersOf } from './Offer';
import { offerChannels } from './offerChannels';

/** Where there are none the answer may lack the list. */
function offersValidator(answer: unknown): Offer[] {
  if (!checkForKey('offersData', recordValidator(answer))[0]) return [];
  return offersOf(needed(recordsAt('offersData', answer), 'offersData'));
}

const offersFrom = (channelList: string) =>
  createReading({
    request: () =>
      new APIService(API_URLS.offers, {
        queryParams: { channelList },
        shouldEncode: false,
        validator: offersValidator,
      }).sendRequest(),
  });

/** What merchants give to who pays with the card. */
export const cardOffers = offersFrom(offerChannels.card);

/** Top stores where the bank's own EMIs hold. */
export const bankEmiOffers = offersFrom(offerChannels.bankEmi);
