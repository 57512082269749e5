import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { services } from '../../../core/errors/QuorvelError';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** The customer's consent that a card they don't use stays open. */
export async function keepCardActive(): Promise<'kept' | 'expired' | 'failed'> {
  try {
    await new APIService(API_URLS.keepCardActive, {
      method: 'POST',
      body: { accepted: true },
      service: services.CardDetails,
    }).sendRequest();
    return 'kept';
  } catch (error) {
    let outcome: 'expired' | 'failed' = 'failed';
    catchSessionExpiredOrError(error, {
      sessionExpiredCallback: () => {
        outcome = 'expired';
      },
      errorCallback: () =>
        EventLogger.errorLog({
          errMsg: 'Something went wrong. Please try again later',
          error,
          funcName: 'keepCardActive',
          fileName: 'DormantAccountClose',
        }),
    });
    return outcome;
  }
}
