import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

/** What follows an answer; a text is only said. */
type Outcome = string | ((data: unknown) => void);

interface AadhaarRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT';
  body?: object;
  /** By HTTP status. */
  outcomes: Readonly<Record<number, Outcome>>;
  /** For any other status. */
  otherwise?: Outcome;
  /** Said when no answer came. */
  noAnswer?: string;
  crashLog: string;
}

/** A request about somebody's Aadhaar: what came of it is said by the status, once its page is in front. */
export async function askAadhaar(
  { whenInFront }: Pick<ScreenNavigation, 'whenInFront'>,
  request: AadhaarRequest,
): Promise<void> {
  const { url, method = 'GET', body, outcomes, crashLog } = request;
  const { otherwise = 'Please try after sometime', noAnswer = 'Error in Service' } = request;
  try {
    const { status, data } = await apiFetchInstance(url, method, body);
    if (!(status in outcomes)) sendErrorToFirebase(crashLog.replace('Error', `Response ${status}`));
    const outcome = outcomes[status] ?? otherwise;
    whenInFront(() => (typeof outcome === 'string' ? toast.show(outcome, 'long') : outcome(data)));
  } catch (error) {
    if (isSessionExpired(error)) return;
    whenInFront(() => toast.show(noAnswer, 'long'));
    sendErrorToFirebase(`${crashLog} ${error}`);
  }
}

/** What all of these requests have in common; `done` is the page on which their flow ends. */
export const commonOutcomes = (
  { navigate }: Pick<ScreenNavigation, 'navigate'>,
  done: 'AadharOtpComplete' | 'AadharEkycOtpComplete',
) => ({
  226: () => navigate(done),
  409: () => navigate('AadharKycPending'),
});

/** The same for the request that sends a code. */
export const codeOutcomes = {
  420: 'Please try after 10 seconds',
  428: 'Please provide consent',
  500: 'Service Unavailable',
  503: 'Please try again',
};
