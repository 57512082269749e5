import { tellFailure } from '../../../core/errors/tellFailure';
import { API_URLS } from '../../../core/requests/API_URLS';
import { makeChange } from '../../../core/requests/makeChange';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores, isRunning } from '../../../shared/nearby/activeOffer';

const send = () => new AroundYouApiService(API_URLS.deactivateOffer, { method: 'POST' }).sendRequest();

/** Gives up the offer that is activated. Answers whether none counts any more; else the customer has read why. */
export async function deactivateOffer(): Promise<boolean> {
  const outcome = await makeChange(send, activatedStores.readAgain);
  if (outcome.is === 'made') activatedStores.accept([]);
  const isGivenUp =
    outcome.is === 'made' || (outcome.is === 'unknown' && outcome.holds?.some(isRunning) === false);
  // Where nobody knows, that is what was said last.
  const isKept = outcome.is === 'refused' || (outcome.is === 'unknown' && outcome.holds !== undefined);
  if (isKept && !isGivenUp)
    tellFailure(outcome.is === 'refused' ? outcome.error : undefined, {}, 'Please try again later.', 'long');
  return isGivenUp;
}
