/*
 * Runs the Aadhaar verification in two views, chosen by `link`: without a link the start page
 * appears, with one the web session. Starting fetches the link; when the web session reaches a
 * callback address, that address is parsed, the backend is asked for the status, and the status
 * picks the next page. The address itself never decides the outcome. Failed requests show a toast
 * and, unless the session has expired, are reported.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { getOfferRewindNav } from '../../../shared/kyc-hub/getOfferRewindNav';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import type { AadharStatus } from '../../../shared/kyc-hub/kycConfig';
import { getWebMethod, isCallback, isScaled, outcomeIn } from '../../../shared/kyc-hub/webSession';
import { WebSession } from '../../../ui/web/WebSession';
import { leadTo } from './askAadhaar';
import { customerNumber, logPage } from './logPage';
import { StartPage } from './StartPage';

const from = 'web';
const pageName = 'Page_StartAadharEkyc';
const tryAgain = 'Something went wrong. Please try again!';

/**
 * Sends the same action to both analytics services, so that their events stay comparable.
 */
function log(action: string): void {
  analytics.event(action, { ...customerNumber(), from });
  postHogCapture.tocuhEvent({ action, pageName, ...customerNumber(), from });
}

/**
 * An expired session is left out of the reports, as it isn't a failure of this verification.
 */
function report(method: string, error: unknown): void {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${method} in StartAadharWebEkyc ${error}`);
}

/** Verifies the applicant's Aadhaar on the provider's web page, which returns to the app with the result. */
export default function StartAadharWebEkyc() {
  const navigation = useNavigation();
  const [link, setLink] = useState<string | null>(null);
  const { isBusy, run } = useTask();
  // A ref, because changing it needn't redraw anything. It isn't reset when a session ends, so
  // after the first warning each later Back closes the web page at once.
  const hasWarned = useRef(false);

  useFocusEffect(() => {
    logPage('StartAadharEkyc', { from });
    postHogCapture.screen({ pageName, from });
  });

  const start = () =>
    run(async () => {
      log('Action_StartAadharEKyc');
      try {
        // Setting the link is what opens the web page. If the request fails, the link stays null
        // and the applicant can press Start again.
        setLink((await KycAPI.generateSession()).Link);
      } catch (error) {
        showErrorToast(error, {}, 'Error in Service', 'long');
        report('getWebSdkParams', error);
      }
    });

  const readResult = (address: string) =>
    run(async () => {
      // Closes the web page before the status request, so the start page is visible while waiting
      // and remains there if no status leads onward.
      setLink(null);
      const outcome = outcomeIn(address);
      // An error in the address is only reported. The status is still requested, because the
      // backend's answer decides where the applicant goes.
      if ('errorCode' in outcome) {
        const { errorMessage, errorCode } = outcome;
        sendErrorToFirebase(
          `Response from aadhar web ekyc, errorMessage=${errorMessage} errorCode=${errorCode}`,
        );
      }
      // Builds a function and doesn't navigate yet. The same goes for the other `leadTo` results
      // here: only the one picked by the status, or `notVerified` in the `catch`, is called.
      const end = (reason: string) => leadTo(navigation, 'EmptyScreen', { reason });
      const complete = leadTo(navigation, 'AadharEkycOtpComplete');
      const notVerified = end('AADHAAR_SUSPENDED');
      const invalid = end('AADHAAR_INVALID');
      // Maps each handled status to a way on. Several statuses share one, for example SUCCESS and
      // ALREADY_COMPLETED. The type is partial, so a new status compiles without an entry here.
      const waysOn: Partial<Record<AadharStatus, () => void>> = {
        SUCCESS: complete,
        ALREADY_COMPLETED: complete,
        PENDING: leadTo(navigation, 'AadharKycPending'),
        OTP_LIMIT: end('AADHAAR_OTP_LIMIT'),
        SUSPENDED: invalid,
        INVALID_NUMBER: invalid,
        AADHAR_NOT_LINKED: leadTo(navigation, 'OfferRewind', getOfferRewindNav('AADHAAR_NOT_LINKED')),
        BLOCKED: notVerified,
        ERROR: notVerified,
      };
      try {
        // For a status without an entry, `?.` does nothing and the applicant stays on the start
        // page.
        waysOn[(await KycAPI.getAadharWebStatus(outcome)).status]?.();
      } catch (error) {
        // The toast appears for any failure, but not every failure leads away. An error with HTTP
        // status 500 also opens the EmptyScreen; one without a status counts as 200 through `??`,
        // so the applicant stays and can start again.
        showErrorToast(error, {}, tryAgain, 'long');
        report('getAadharWebStatus', error);
        // Only a response with an error status means that the verification failed. After a missing or unreadable
        // response, the result is unknown.
        if ((httpStatusOf(error) ?? 200) !== 200 && !isSessionExpired(error)) notVerified();
      }
    });

  const leave = () => {
    // Reached from the second request to close onward. Clearing the link returns to the start page
    // without asking for a status.
    if (hasWarned.current) return setLink(null);
    hasWarned.current = true;
    toast.show('Please press back again to exit Aadhaar KYC', 'long');
  };

  if (link) {
    // The bank determines how the link is opened (the request method) and whether the page is
    // scaled.
    const { bankCode } = GLOBAL_DATA;
    return (
      <WebSession
        page={{ url: link, method: getWebMethod(bankCode) }}
        title="Aadhaar verification"
        scales={isScaled(bankCode)}
        endAt={(address) => (isCallback(address) ? address : null)}
        onEnd={readResult}
        onError={(reason) => {
          // A page that fails to load returns the applicant to the start page. No status is
          // requested, since no callback address was reached.
          setLink(null);
          toast.show('Something went wrong', 'long');
          sendErrorToFirebase(`Error in AadharEkycWebView ${reason}`);
        }}
        onClose={leave}
      />
    );
  }
  return (
    <StartPage
      title="Verify with Aadhaar"
      subTitle="The bank must check your identity before it gives you a card."
      steps={[
        'Enter your Aadhaar number on the next page',
        'Enter the OTP sent to the mobile number linked to your Aadhaar',
        'You’ll then come back to this app',
      ]}
      isLoading={isBusy}
      onStart={start}
      onNotLinked={() => {
        log('Action_AadharNotLinked');
        navigation.navigate('AadharNotLinked');
      }}
    />
  );
}
