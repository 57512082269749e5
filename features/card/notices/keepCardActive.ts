/*
 * Sends a single POST request and turns its outcome into a boolean, so a caller gets false instead
 * of a rejected promise and doesn't have to show or log the error itself.
 */
import { services } from '../../../core/errors/QuorvelError';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { isRefusal } from '../../../core/requests/isRefusal';

const TRY_LATER = 'Something went wrong. Please try again later';
const UNKNOWN = 'We’re not sure if we got your request. Please tap “Keep Card Active” again.';

/** Asks the backend to keep an unused card open. Returns true if the backend agrees. */
export async function keepCardActive(): Promise<boolean> {
  try {
    await new APIService(API_URLS.keepCardActive, {
      method: 'POST',
      body: { accepted: true },
      service: services.CardDetails,
    }).sendRequest();
    return true;
  } catch (error) {
    // A refusal gets the plain "try again later" text. After any other failure the app can't tell
    // whether the request has arrived, so the text says so and asks for another tap.
    showErrorToast(error, {}, isRefusal(error) ? TRY_LATER : UNKNOWN, 'long');
    sendErrorToFirebase(`Error in keepCardActive in DormantAccountClose | ${error}`);
    return false;
  }
}
