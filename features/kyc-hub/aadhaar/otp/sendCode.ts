import { required } from '../../../../core/errors/basicValidators';
import { stringAt } from '../../../../core/helpers/lookups';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { askAadhaar, codeOutcomes, commonOutcomes, leadTo } from '../askAadhaar';
import { AADHAR_EKYC_DATA } from './AADHAR_EKYC_DATA';

type Outcomes = Parameters<typeof askAadhaar>[0]['outcomes'];

/** Hands in the code that came. */
export const checkCode = (navigation: ScreenNavigation, otp: string, outcomes: Outcomes) =>
  askAadhaar({
    url: API_URLS.aadharEkycAuth,
    method: 'PUT',
    body: { uid: AADHAR_EKYC_DATA.uid[0], requestId: AADHAR_EKYC_DATA.requestId[0], otp },
    outcomes: {
      ...commonOutcomes(navigation, 'AadharEkycOtpComplete'),
      200: leadTo(navigation, 'AadharEkycOtpComplete'),
      500: 'Service Unavailable',
      ...outcomes,
    },
    noAnswer: 'Error in service',
    crashLog: 'Error in enterAadharOtp in VerifyEkycOtp',
  });

interface CodeWanted {
  /** The code is on its way. */
  onSent?: () => void;
  onInvalidNumber: () => void;
  crashLog: string;
}

/** Has the Aadhaar service send a code for the number in hand. */
export const sendCode = (navigation: ScreenNavigation, { onSent, onInvalidNumber, crashLog }: CodeWanted) =>
  askAadhaar({
    url: API_URLS.aadharEkycOtp,
    method: 'POST',
    body: { aadhaar: AADHAR_EKYC_DATA.uid[0], consent: AADHAR_EKYC_DATA.consent[0] },
    outcomes: {
      ...commonOutcomes(navigation, 'AadharEkycOtpComplete'),
      ...codeOutcomes,
      200(answer) {
        // Without it no code can be right.
        AADHAR_EKYC_DATA.requestId[0] = required(stringAt('uidaitxn', answer), 'uidaitxn');
        onSent?.();
      },
      422: onInvalidNumber,
    },
    noAnswer: 'Error in service',
    crashLog,
  });
