/*
 * Shows the reason for a failed video call and the ways to go on from it. The route parameters
 * supply the reason and the working hours, and the session supplies the KYC methods to offer as
 * links. A new call goes through checkforTime with those hours, so the page redirects to the start
 * page when it has none.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { kycConfig } from '../../../shared/kyc-hub/kycConfig';
import { useKnownMethods } from '../../../shared/kyc-hub/kycMethods';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Redirect } from '../../../ui/Redirect';
import { CallButtons } from '../start/CallButtons';
import { checkforTime } from '../start/checkforTime';
import { logCallPage } from '../start/logCallPage';

/**
 * Pairs of KYC method and button text. The links appear in this order, whatever the order in the
 * session.
 */
const otherWays = [
  ['ADHAAR_XML', 'Start Aadhaar eKYC'],
  ['PHYSICAL_KYC', 'Schedule PKYC'],
  ['AADHAAR_EKYC', 'Start Aadhaar eKYC'],
  ['AADHAAR_EKYC_WEB', 'Start Aadhaar eKYC'],
] as const;

/**
 * Explains why the last video call failed. The applicant can start another call or choose a different KYC method of the
 * bank.
 */
export default function KycSoftRejected() {
  const navigation = useNavigation();
  const params = useParams('kycSoftRejected');
  useKnownMethods();
  // May be undefined. In that case, no link to another method is shown.
  const offered = useSession((data) => data.kycModes);
  useFocusEffect(() => logCallPage('kycSoftRejected'));
  // Must stay below the hooks, because React needs the same hooks to run on every render.
  if (!params?.timeSlot) return <Redirect to="StartVideoKyc" />;

  // This one status changes the picture, the title and the fallback text together. Any other
  // status counts as a call that the bank did not approve.
  const hasLeftEarly = params.rejectionStatus === VKYC_CONFIG.statusObj.DROPPED_AT_PREREQUISITES_PAGE;
  // Shown only if the backend sent no statusDesc.
  const why = hasLeftEarly
    ? 'You left before the video call started. Keep your PAN card, a pen and paper ready. Please also allow camera, microphone and location access.'
    : 'The bank did not approve your last video call. Please make the video call again.';
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="call" mark={hasLeftEarly ? 'pause' : 'warning'} />}
      title={hasLeftEarly ? 'Your video call is still pending' : 'Your video call was not approved'}
      paragraphs={[params.statusDesc ?? why]}
      link={otherWays.map(
        ([mode, text]) =>
          offered?.includes(mode) && (
            <UnderlineButton
              key={mode}
              text={text}
              onPress={() => navigation.navigate(kycConfig.SCREEN_LIST[mode].alone)}
            />
          ),
      )}
    >
      <CallButtons onStart={() => checkforTime(navigation, params.timeSlot, true)} />
    </ApplicationStoppedPage>
  );
}
