/*
 * Lets the applicant restart an interrupted video call. The working hours from the route
 * parameters go to checkforTime on a press of the start button, and the page redirects to the
 * start page if they are missing.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { Redirect } from '../../../ui/Redirect';
import { CallButtons } from './CallButtons';
import { checkforTime } from './checkforTime';
import { logCallPage } from './logCallPage';

/** Shown after a video call was interrupted. The applicant can start the call again. */
export default function CallDropped() {
  const navigation = useNavigation();
  const timeSlot = useParams('CallDropped')?.timeSlot;
  useFocusEffect(() => logCallPage('CallDropped'));
  // Stands below the hooks because an earlier return would change how many of them run between
  // renders.
  if (!timeSlot) return <Redirect to="StartVideoKyc" />;
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="call" mark="warning" />}
      title="Call dropped?"
      paragraphs={['You can start the video call again']}
    >
      <CallButtons onStart={() => checkforTime(navigation, timeSlot, true)} />
    </ApplicationStoppedPage>
  );
}
