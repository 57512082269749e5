import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ParamsArgument, RouteName } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

/** What follows an answer, wherever the applicant is by then; a text is only said. */
type AadhaarOutcome = string | ((data: unknown) => void);

interface AadhaarRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT';
  body?: object;
  /** By HTTP status. */
  outcomes: Readonly<Record<number, AadhaarOutcome>>;
  /** For any other status. */
  otherwise?: AadhaarOutcome;
  /** Said when no answer came. */
  noAnswer?: string;
  /** Whether the answer still counts. It does, unless this says otherwise. */
  isWanted?: () => boolean;
  crashLog: string;
}

/** A request about somebody's Aadhaar: what came of it is said by the status. */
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

/** An outcome that opens a page: what an answer says counts at once, only the way on waits for its own page. */
export const leadTo =
  <Name extends RouteName>(navigation: ScreenNavigation, name: Name, ...params: ParamsArgument<Name>) =>
  () =>
    navigation.whenFocused(() => navigation.navigate(name, ...params));

/** What all of these requests have in common; `done` is the page on which their flow ends. */
export const commonOutcomes = (
  navigation: ScreenNavigation,
  done: 'AadharOtpComplete' | 'AadharEkycOtpComplete',
) => ({
  226: leadTo(navigation, done),
  409: leadTo(navigation, 'AadharKycPending'),
});

/** The same for the request that sends a code. */
export const codeOutcomes = {
  420: 'Please try after 10 seconds',
  428: 'Please provide consent',
  500: 'Service Unavailable',
  503: 'Please try again',
};
