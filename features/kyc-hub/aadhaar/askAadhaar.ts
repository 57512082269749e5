import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ParamsArgument, RouteName } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

/** Reaction to a response: a text to show in a toast, or a function to call with the response data. */
type AadhaarOutcome = string | ((data: unknown) => void);

interface AadhaarRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT';
  body?: object;
  /** Reaction to each expected HTTP status. */
  outcomes: Readonly<Record<number, AadhaarOutcome>>;
  /** Reaction to any other status. */
  otherwise?: AadhaarOutcome;
  /** Toast for a request without a response. */
  noAnswer?: string;
  /**
   * Returns false if the response should be ignored, for example because the applicant has left the page. If `isWanted`
   * is undefined, no response is ignored.
   */
  isWanted?: () => boolean;
  crashLog: string;
}

/** Sends an Aadhaar request and reacts to its HTTP status. */
export async function askAadhaar(request: AadhaarRequest): Promise<void> {
  const { url, method = 'GET', body, outcomes, isWanted = () => true, crashLog } = request;
  const { otherwise = 'Please try after sometime', noAnswer = 'Error in Service' } = request;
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
 * Returns a reaction that opens a page. If the applicant has opened another page in the meantime, the new page opens
 * when they return.
 */
export const leadTo =
  <Name extends RouteName>(navigation: ScreenNavigation, name: Name, ...params: ParamsArgument<Name>) =>
  () =>
    navigation.whenFocused(() => navigation.navigate(name, ...params));

/** Reactions that all Aadhaar requests share. `done` is the page that opens after a successful verification. */
export const commonOutcomes = (
  navigation: ScreenNavigation,
  done: 'AadharOtpComplete' | 'AadharEkycOtpComplete',
) => ({
  226: leadTo(navigation, done),
  409: leadTo(navigation, 'AadharKycPending'),
});

/** Reactions that all requests for an OTP share. */
export const codeOutcomes = {
  420: 'Please try after 10 seconds',
  428: 'Please provide consent',
  500: 'Service Unavailable',
  503: 'Please try again',
};
