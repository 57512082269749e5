/*
 * Shows an outage page with a retry and, if the bank offers visits, a way to book one. Retrying
 * runs `aadharStatusCheck` as a task, and the page swaps itself for a loader until that task ends.
 * Both the explanation and the look of the retry button depend on whether a visit is possible.
 */
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { analytics } from '../../../../platform/analytics';
import { toast } from '../../../../platform/toast';
import { ApplicationStoppedPage } from '../../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { useIsOffered } from '../../../../shared/kyc-hub/kycMethods';
import { BasicFullScreenLoader } from '../../../../ui/BasicFullScreenLoader';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { logPage } from '../logPage';
import { aadharStatusCheck } from './okycRequests';

/** Tells the applicant that the Aadhaar service is down, and offers to retry or to book a visit by an agent. */
export default function AadharServerDown() {
  const navigation = useNavigation();
  const hasVisit = useIsOffered();
  const { isBusy, run } = useTask();
  useFocusEffect(() => logPage('AadharServerDown'));

  const openVisit = () => {
    analytics.event('Action_PKYC_ASD');
    navigation.navigate('StartPkyc');
  };
  const retry = () =>
    run(async () => {
      analytics.event('Action_RetryAadharSD');
      // Passed on as a callback, so the toast appears only if `aadharStatusCheck` calls it, not on
      // every retry.
      const sayIt = () => toast.show('Service Unavailable', 'long');
      await aadharStatusCheck(navigation, 'AadharServerDown', sayIt);
    });

  // Must stay below all hooks, because React needs the same hooks in the same order on each
  // render. The loader replaces the buttons, so a second retry can't be pressed meanwhile.
  if (isBusy) return <BasicFullScreenLoader />;
  // Without a visit, `hasVisit && tinted` is `false`, and spreading that adds no props. "Retry"
  // then keeps the default look as the only button, and is tinted when it stands below the visit
  // button.
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="signal" mark="warning" />}
      title="Aadhaar server is down"
      paragraphs={[
        'Currently, the UIDAI server that powers Aadhaar KYC is temporarily down.',
        hasVisit
          ? 'Please try again after some time or you can opt for physical KYC and schedule an appointment.'
          : 'Please try again after some time.',
      ]}
    >
      {hasVisit && (
        <VynButton
          text="Opt for Physical KYC"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={openVisit}
        />
      )}
      <VynButton text="Retry" {...(hasVisit && tinted)} width={VynButtonWidthSize.LARGE} onPress={retry} />
    </ApplicationStoppedPage>
  );
}
