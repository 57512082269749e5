import { useRef, useState } from 'react';
import { stringAt } from '../../../../core/helpers/lookups';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { askAadhaar, commonOutcomes } from '../askAadhaar';
import { AADHAR_OKYC_DATA } from './AADHAR_OKYC_DATA';
import { PROVIDER } from './okycRequests';

/** The provider's captcha. What it is known by always belongs to the picture on the page. */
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
          // An answer without one leaves the picture that there is.
          picture = captcha ?? captchaImage;
          if (!captcha) return;
          AADHAR_OKYC_DATA.requestId[0] = stringAt('requestId', answer) ?? null;
          AADHAR_OKYC_DATA.uuid[0] = stringAt('uuid', answer) ?? null;
        },
        500: 'Service Unavailable',
        503: 'Please try again',
      },
      // A customer who comes back gets another one.
      isWanted: () => isNewest() && navigation.isFocused(),
      crashLog: 'Error in getCaptcha in AadharNumber',
    });
    if (!isNewest()) return;
    setCaptchaImage(picture);
    setCaptchaImageLoader(false);
  };
  return { captchaImage, captchaImageLoader, getCaptcha };
}
