import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { EndPage } from '../../../shared/decision/EndPage';
import { KycPicture } from '../../../shared/kyc-hub/KycPicture';
import { Detour } from '../../../ui/Detour';
import { CallButtons } from './CallButtons';
import { checkforTime } from './checkforTime';
import { logCallPage } from './logCallPage';

/** The last call broke off. */
export default function CallDropped() {
  const navigation = useNavigation();
  const timeSlot = useParams('CallDropped')?.timeSlot;
  useFocusEffect(() => logCallPage('CallDropped'));
  if (!timeSlot) return <Detour to="StartVideoKyc" />;
  return (
    <EndPage
      picture={<KycPicture subject="call" mark="warning" />}
      title="Call dropped?"
      paragraphs={['You can start with video call again']}
    >
      <CallButtons onStart={() => checkforTime(navigation, timeSlot, true)} />
    </EndPage>
  );
}
