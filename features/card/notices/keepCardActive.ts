import { services } from '../../../core/errors/QuorvelError';
import { tellFailure } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** The customer's consent that a card they don't use stays open; whether the company has it. */
export async function keepCardActive(): Promise<boolean> {
  try {
    await new APIService(API_URLS.keepCardActive, {
      method: 'POST',
      body: { accepted: true },
      service: services.CardDetails,
    }).sendRequest();
    return true;
  } catch (error) {
    tellFailure(error, {}, 'Something went wrong. Please try again later', 'long');
    sendErrorToFirebase(`Error in keepCardActive in DormantAccountClose | ${error}`);
    return false;
  }
}
