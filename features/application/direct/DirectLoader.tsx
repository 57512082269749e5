/*
 * Submits the application while a loader is visible and then leads to the page that fits the
 * outcome. `apply` does the sending and the bookkeeping but returns the navigation as a function,
 * so the component can hold it back until the page has the focus. A ref remembers how far this
 * page has got, which prevents a second submission on a later focus. An outcome that isn't known
 * leads to the status page instead of a new attempt.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useKeepAwake } from '../../../core/navigation/useKeepAwake';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { sendOnce } from '../../../core/requests/sendOnce';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { checkForValidationMethod } from '../../../shared/application/checkForValidationMethod';
import { markAnswered, markUnanswered } from '../../../shared/application/unansweredApplication';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { handleDeepLinkdata } from '../../../shared/links/attributionLinks';
import { BasicScreen } from '../../../ui/BasicScreen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { beginSending, endSending } from '../kit/formData';
import { applyForQuorvel } from './applyForQuorvel';

const pageName = 'Page_ApplicationLoader';
const SUBMITTED = 'Conversion_DetailsSubmitted';

/**
 * Logs the failure and throws it again, so that `sendOnce` still sees the request fail. An expired
 * session isn't logged.
 */
function report(error: unknown): never {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Applying for Quorvel in direct flow, ${error}`);
  throw error;
}

/**
 * Sends the card application and returns a function that opens the next page, for example the credit bureau's
 * questions.
 */
async function apply(hasConsent: boolean, navigation: AppNavigation): Promise<() => void> {
  const start = Date.now();
  // Both marks are set before the request, so they already stand if the app is closed while
  // waiting. `endSending` is reached only with a bureau answer; the other outcomes return before
  // it.
  beginSending();
  markUnanswered();
  const sent = await sendOnce({ id: 'application', send: () => applyForQuorvel(hasConsent).catch(report) });
  if (sent.is === 'unknown') {
    // The backend may have received the application. `ApplicationStatus` shows whether it has.
    markUnanswered();
    return () => navigation.navigate('ApplicationStatus');
  }
  // Reached when the request was made or refused, since in neither case is an answer still open.
  markAnswered();
  // "refused" means that the session has expired. The dialog for an expired session is already visible.
  if (sent.is === 'refused') return () => {};
  const { made: bureauAnswer } = sent;
  // The request went through but brought nothing to continue with, so no conversion is logged.
  if (!bureauAnswer)
    return () => {
      navigation.navigate('ErrorScreen');
      toast.show('Error Occurred', 'long');
    };
  endSending();
  // Milliseconds become seconds: 45,300 ms are logged as 45.3. Time spent waiting for the focus
  // afterwards isn't included.
  analytics.event('Value_ApplicationLoaderTime', { totalTimeRequired: (Date.now() - start) / 1000 });
  logAppsFlyerEvent(SUBMITTED);
  postHogCapture.conversion({ status: SUBMITTED, pageName });
  analytics.event('Conv_DetailsSubmitted');
  return () => checkForValidationMethod(bureauAnswer, navigation);
}

/**
 * Sends the card application when the page opens, and shows a loader until the response arrives. If the applicant
 * returns to this page later, the card application isn't sent again.
 */
export default function DirectLoader() {
  const navigation = useNavigation();
  // The strict comparison turns absent parameters into a missing consent.
  const hasConsent = useParams('DirectLoader')?.ckycSearchDownloadConsent === true;
  useKeepAwake();
  // A ref, because the next focus must see a change at once and no new render is needed. It stays
  // "sent" until the next page is about to open.
  const application = useRef<'unsent' | 'sent' | 'answered'>('unsent');

  useFocusEffect(() => {
    handleDeepLinkdata();
    // Without consent or a PAN nothing is sent, and the applicant goes to the status page, as they
    // do on returning after an answer. While the request is still running, a new focus does
    // neither.
    if (application.current === 'unsent' && hasConsent && APPLICATION_FORM_DATA.pan) {
      // Set before `apply` starts, so a focus during the wait can't start a second one.
      application.current = 'sent';
      apply(hasConsent, navigation).then((lead) =>
        navigation.whenFocused(() => {
          // Set before `lead` navigates away, so coming back from the next page leads to the
          // status page.
          application.current = 'answered';
          lead();
        }),
      );
    } else if (application.current !== 'sent') navigation.navigate('ApplicationStatus');
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'ApplicationLoader' });
  });

  // Returning true from `onBackPress` reports the back press as handled, so the applicant stays
  // here during the request.
  return (
    <BasicScreen navigation={navigation} onBackPress={() => true} containerStyle={styles.page}>
      <VynText size="xl" fontStyle="bold" accessibilityRole="header">
        Almost there!
      </VynText>
      <VynText color={THEME.text_body_main} numberOfLines={2} style={styles.note}>
        This may take up to 2 minutes to complete, please do not close
      </VynText>
      <Floating>
        <DecisionIllustration subject="form" mark="clock" width={SCREEN_WIDTH * 0.7} />
      </Floating>
      <LoaderAnimation width={64} height={64} />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  note: { width: SCREEN_WIDTH * 0.7, lineHeight: 21 },
});
