import { required } from '../../../../core/errors/basicValidators';
import { stringAt } from '../../../../core/helpers/lookups';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { askAadhaar, codeOutcomes, commonOutcomes, leadTo } from '../askAadhaar';
import { AADHAR_EKYC_DATA } from './AADHAR_EKYC_DATA';

type Outcomes = Parameters<typeof askAadhaar>[0]['outcomes'];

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
  onSent?: () => void;
  onInvalidNumber: () => void;
  crashLog: string;
}

/** Requests an OTP for the Aadhaar number in `AADHAR_EKYC_DATA`. */
export const sendCode = (navigation: ScreenNavigation, { onSent, onInvalidNumber, crashLog }: CodeWanted) =>
  askAadhaar({
    url: API_URLS.aadharEkycOtp,
    method: 'POST',
    body: { aadhaar: AADHAR_EKYC_DATA.uid[0], consent: AADHAR_EKYC_DATA.consent[0] },
    outcomes: {
      ...commonOutcomes(navigation, 'AadharEkycOtpComplete'),
      ...codeOutcomes,
      200(answer) {
        // Throws if the response has no id, because the app can't verify the OTP without this id.
        AADHAR_EKYC_DATA.requestId[0] = required(stringAt('uidaitxn', answer), 'uidaitxn');
        onSent?.();
      },
      422: onInvalidNumber,
    },
    noAnswer: 'Error in service',
    crashLog,
  });
