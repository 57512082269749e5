import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { askAadhaar, codeOutcomes, commonOutcomes, leadTo } from '../askAadhaar';
import { AADHAR_OKYC_DATA } from './AADHAR_OKYC_DATA';

/** Part of the API URLs that identifies the Aadhaar provider. */
export const PROVIDER = 'khosla/okyc/';

/**
 * Checks whether the Aadhaar service is available, and opens the next page. `onDown` is called only if the backend
 * reports that the service is down.
 */
export const aadharStatusCheck = (navigation: ScreenNavigation, page: string, onDown: () => void) => {
  const goOn = leadTo(navigation, 'AadharNumber');
  return askAadhaar({
    url: `${API_URLS.getUidaiStatus}${PROVIDER}status`,
    outcomes: { 200: goOn, 500: goOn, 503: onDown },
    crashLog: `Error in  aadharStatusCheck in ${page}`,
  });
};

type Outcomes = Parameters<typeof askAadhaar>[0]['outcomes'];

/** Requests an OTP. The id of the captcha is only sent with the first request. */
export function enterAadhar(
  navigation: ScreenNavigation,
  page: string,
  outcomes: Outcomes,
  isResend = false,
) {
  const { uuid, aadhaar, requestId, captchaEntered, consent } = AADHAR_OKYC_DATA;
  return askAadhaar({
    url: `${API_URLS.enterAadhar}${PROVIDER}aadhaar`,
    method: 'POST',
    body: {
      customerNo: GLOBAL_DATA.cardHolderToken,
      uuid: uuid[0],
      aadhaar: aadhaar[0],
      ...(!isResend && { requestID: requestId[0] }),
      captcha: captchaEntered[0],
      consent: consent[0],
    },
    outcomes: { ...commonOutcomes(navigation, 'AadharOtpComplete'), ...codeOutcomes, ...outcomes },
    crashLog: `Error in enterAadhar in ${page}`,
  });
}

interface Codes {
  otp: string;
  shareCode: string;
}

/** Submits the OTP and the share code that the applicant has typed. */
export function enterAadharOtp(navigation: ScreenNavigation, codes: Codes, outcomes: Outcomes) {
  const { uuid, requestId } = AADHAR_OKYC_DATA;
  return askAadhaar({
    url: `${API_URLS.enterAadharOtp}${PROVIDER}otp`,
    method: 'PUT',
    body: { uuid: uuid[0], requestId: requestId[0], ...codes },
    outcomes: {
      ...commonOutcomes(navigation, 'AadharOtpComplete'),
      200: leadTo(navigation, 'AadharOtpComplete'),
      500: 'Service Unavailable',
      ...outcomes,
    },
    crashLog: 'Error in enterAadharOtp in VerifyAadharOtp',
  });
}
