import { useRef, useState } from 'react';
import { stringAt } from '../../../../core/helpers/lookups';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { askAadhaar, commonOutcomes } from '../askAadhaar';
import { AADHAR_OKYC_DATA } from './AADHAR_OKYC_DATA';
import { PROVIDER } from './okycRequests';

/**
 * Loads the captcha for the offline Aadhaar verification and stores its ids in `AADHAR_OKYC_DATA`. The ids must always
 * belong to the visible image, because the next request sends them with the text that the applicant has typed.
 */
export function useCaptcha(navigation: ScreenNavigation) {
  const [captchaImage, setCaptchaImage] = useState<string | null>(null);
  const [captchaImageLoader, setCaptchaImageLoader] = useState(true);
  const asked = useRef(0);

  const getCaptcha = async () => {
    const turn = ++asked.current;
    const isNewest = () => turn === asked.current;
    setCaptchaImageLoader(true);
    let picture: string | null = null;
    await askAadhaar({
      url: `${API_URLS.getCaptcha}${PROVIDER}captcha`,
      outcomes: {
        ...commonOutcomes(navigation, 'AadharOtpComplete'),
        200(answer) {
          const captcha = stringAt('captcha', answer);
          picture = captcha ?? captchaImage;
          if (!captcha) return;
          AADHAR_OKYC_DATA.requestId[0] = stringAt('requestId', answer) ?? null;
          AADHAR_OKYC_DATA.uuid[0] = stringAt('uuid', answer) ?? null;
        },
        500: 'Service Unavailable',
        503: 'Please try again',
      },
      // Ignores the response if the applicant has left the page, because a new captcha is loaded on return.
      isWanted: () => isNewest() && navigation.isFocused(),
      crashLog: 'Error in getCaptcha in AadharNumber',
    });
    if (!isNewest()) return;
    setCaptchaImage(picture);
    setCaptchaImageLoader(false);
  };
  return { captchaImage, captchaImageLoader, getCaptcha };
}
