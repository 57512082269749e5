/*
 * Shows a waiting page while another call is running. It doesn't poll for the end of that call:
 * the applicant presses the button, which opens the start page.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { logCallPage } from './logCallPage';

/** Tells the applicant that a video call is already running, for example on another phone. */
export default function CallInProgress() {
  const navigation = useNavigation();
  // Logs the page each time it gets the focus, not just when it is first mounted.
  useFocusEffect(() => logCallPage('CallInProgress'));
  // The illustration has no mark here, unlike on the pages for missed or dropped calls.
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="call" />}
      title="Call in progress"
      paragraphs={[
        'It looks like you are already in a video call with our Video KYC agent',
        'Please complete the call & visit the app again. Thank you!',
      ]}
    >
      <VynButton
        text="Check Status"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => navigation.navigate('StartVideoKyc')}
      />
    </ApplicationStoppedPage>
  );
}
