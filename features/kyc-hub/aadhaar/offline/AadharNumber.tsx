/*
 * Collects the number, captcha text and consent, stores them in `AADHAR_OKYC_DATA` and calls
 * `enterAadhar`, whose response opens the OTP page, a dialog or an error at the captcha field.
 * Each time the page gets focus it loads a new captcha, so typed captcha text never outlives its
 * picture, while the number and the consent stay. The captcha picture and its loading state come
 * from `useCaptcha`.
 */
import { useRef, useState } from 'react';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { useIsOffered } from '../../../../shared/kyc-hub/kycMethods';
import { AadhaarSheet } from '../AadhaarSheet';
import { aadhaarFaults } from '../aadhaarFaults';
import { leadTo } from '../askAadhaar';
import { logPage } from '../logPage';
import { NumberPage } from '../NumberPage';
import { AADHAR_OKYC_DATA } from './AADHAR_OKYC_DATA';
import { CaptchaField } from './CaptchaField';
import { enterAadhar } from './okycRequests';
import { useCaptcha } from './useCaptcha';

/**
 * Name for PostHog only. `logPage` gets the name without "Page_" because it adds that prefix
 * itself.
 */
const pageName = 'Page_AadharNumber';

/** Asks for the Aadhaar number, a captcha and the applicant's consent, and requests an OTP. */
export default function AadharNumber() {
  const navigation = useNavigation();
  const hasVisit = useIsOffered();
  const { captchaImage, captchaImageLoader, getCaptcha } = useCaptcha(navigation);
  const [aadharNumber, setAadharNumber] = useState('');
  const [captchaEntered, setCaptchaEntered] = useState('');
  const [conditionsAccepted, setConditionsAccepted] = useState(false);
  const [invalidCaptcha, setInvalidCaptcha] = useState(false);
  // Counts wrong captchas for as long as the page is mounted. A ref is enough because the count
  // itself is never displayed, and loading a new captcha doesn't reset it.
  const captchaCount = useRef(0);
  const { isBusy, run } = useTask();
  const [invalidAadhar, setInvalidAadhar] = useState(false);
  const [showCaptchaFailureDrawer, setShowCaptchaFailureDrawer] = useState(false);

  // `loadCaptcha` is declared further down. That works because the effect runs after the render,
  // when the constant has its value.
  useFocusEffect(() => {
    logPage('AadharNumber');
    postHogCapture.screen({ pageName });
    loadCaptcha();
  });

  const enterCaptcha = (characters: string) => {
    // Typing also removes the error of the last attempt, so the message never stands next to new
    // text.
    setCaptchaEntered(characters);
    setInvalidCaptcha(false);
  };
  /** Loads a new captcha and clears the text that belongs to the previous one. */
  const loadCaptcha = () => {
    enterCaptcha('');
    getCaptcha();
  };
  /** Shows an error after a wrong captcha. After every second wrong captcha, a dialog offers alternatives. */
  const rejectCaptcha = () => {
    // The count goes up before the test: the 1st failure gives 1 % 2 = 1 and an error at the
    // field, the 2nd gives 0 and the dialog, the 3rd the error again. The two are never shown
    // together.
    const isSecond = ++captchaCount.current % 2 === 0;
    setCaptchaEntered('');
    setInvalidCaptcha(!isSecond);
    setShowCaptchaFailureDrawer(isSecond);
  };
  const getOtp = () =>
    run(async () => {
      // `enterAadhar` isn't passed the form values, so the cells have to be filled before the
      // call. They also keep the number and the consent for the OTP page.
      AADHAR_OKYC_DATA.aadhaar[0] = aadharNumber;
      AADHAR_OKYC_DATA.captchaEntered[0] = captchaEntered;
      AADHAR_OKYC_DATA.consent[0] = conditionsAccepted;
      await enterAadhar(navigation, 'AadharNumber', {
        200: leadTo(navigation, 'VerifyAadharOtp'),
        // Only these statuses need something from this page. The dialog and the captcha error live
        // in its local state, so their handlers have to be defined here.
        422: () => setInvalidAadhar(true),
        424: rejectCaptcha,
      });
    });
  const openVisit = () => {
    postHogCapture.tocuhEvent({ action: 'Action_AadharPkycOpt', pageName });
    navigation.navigate('StartPkyc');
  };

  // `isComplete` covers just the captcha part of the form: text that isn't only spaces, and a
  // picture that is present and not being replaced. Without the last check, text could be sent for
  // a picture that is about to disappear.
  return (
    <>
      <NumberPage
        aadharNumber={aadharNumber}
        onNumber={setAadharNumber}
        conditionsAccepted={conditionsAccepted}
        onConsent={setConditionsAccepted}
        isComplete={captchaEntered.trim() !== '' && captchaImage !== null && !captchaImageLoader}
        isLoading={isBusy}
        onConfirm={getOtp}
      >
        <CaptchaField
          picture={captchaImage}
          isPictureLoading={captchaImageLoader}
          value={captchaEntered}
          onChange={enterCaptcha}
          isWrong={invalidCaptcha}
          disabled={isBusy}
          onNewPicture={loadCaptcha}
        />
      </NumberPage>
      <AadhaarSheet
        isVisible={invalidAadhar}
        close={() => setInvalidAadhar(false)}
        {...aadhaarFaults.invalidNumber}
        event="Action_RetryInvalidAadhar"
      />
      <AadhaarSheet
        isVisible={showCaptchaFailureDrawer}
        close={() => setShowCaptchaFailureDrawer(false)}
        title="Unable to verify Aadhaar Number?"
        {...(hasVisit
          ? {
              text: 'You can opt for physical KYC and schedule an appointment to complete this step.',
              button: 'Opt for Physical KYC',
              event: 'Action_AadharPkycOpt',
              onPress: openVisit,
            }
          : {
              text: 'Hey there seems to be some error. Please try again after some time.',
              button: 'Got It',
            })}
      />
    </>
  );
}
