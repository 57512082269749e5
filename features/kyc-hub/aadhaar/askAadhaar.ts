import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ParamsArgument, RouteName } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

/** Handler for a response: a text to show in a toast, or a function to call with the response data. */
type AadhaarOutcome = string | ((data: unknown) => void);

interface AadhaarRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT';
  body?: object;
  /** Handler for each expected HTTP status. */
  outcomes: Readonly<Record<number, AadhaarOutcome>>;
  /** Handler for all HTTP statuses that `outcomes` doesn't contain. */
  otherwise?: AadhaarOutcome;
  /** Toast text if the backend doesn't respond. */
  noAnswer?: string;
  /**
   * Returns false if the response should be ignored, for example because the applicant has left the page. If `isWanted`
   * is undefined, no response is ignored.
   */
  isWanted?: () => boolean;
  crashLog: string;
}

/** Sends an Aadhaar request and runs the handler for the HTTP status of the response. */
export async function askAadhaar(request: AadhaarRequest): Promise<void> {
  const { url, method = 'GET', body, outcomes, isWanted = () => true, crashLog } = request;
  const { otherwise = 'Please try after some time', noAnswer = 'Error in Service' } = request;
  try {
    const { status, data } = await apiFetchInstance(url, method, body);
    if (!(status in outcomes)) sendErrorToFirebase(crashLog.replace('Error', `Response ${status}`));
    if (!isWanted()) return;
    const outcome = outcomes[status] ?? otherwise;
    if (typeof outcome === 'string') toast.show(outcome, 'long');
    else outcome(data);
  } catch (error) {
    if (isSessionExpired(error)) return;
    if (isWanted()) toast.show(noAnswer, 'long');
    sendErrorToFirebase(`${crashLog} ${error}`);
  }
}

/**
 * Returns a response handler that opens a page. If the applicant has opened another page in the meantime, the handler
 * waits until the applicant returns.
 */
export const leadTo =
  <Name extends RouteName>(navigation: ScreenNavigation, name: Name, ...params: ParamsArgument<Name>) =>
  () =>
    navigation.whenFocused(() => navigation.navigate(name, ...params));

/**
 * Response handlers that all Aadhaar requests share, by HTTP status. `done` is the page that opens after a successful
 * verification.
 */
export const commonOutcomes = (
  navigation: ScreenNavigation,
  done: 'AadharOtpComplete' | 'AadharEkycOtpComplete',
) => ({
  226: leadTo(navigation, done),
  409: leadTo(navigation, 'AadharKycPending'),
});

/** Toast texts by HTTP status, for all requests that send an OTP. */
export const codeOutcomes = {
  420: 'Please try after 10 seconds',
  428: 'Please provide consent',
  500: 'Service Unavailable',
  503: 'Please try again',
};
