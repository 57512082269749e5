import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { EndPage } from '../../../shared/decision/EndPage';
import { KycPicture } from '../../../shared/kyc-hub/KycPicture';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { logCallPage } from './logCallPage';

/** The applicant talks to an agent already, perhaps on another phone. */
export default function CallInProgress() {
  const navigation = useNavigation();
  useFocusEffect(() => logCallPage('CallInProgress'));
  return (
    <EndPage
      picture={<KycPicture subject="call" />}
      title="Call in process"
      paragraphs={[
        'It looks like you are already in a video call with our Video KYC agent',
        'Please complete the call & visit the APP again. Thank you!',
      ]}
    >
      <VynButton
        text="Check Status"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => navigation.navigate('StartVideoKyc')}
      />
    </EndPage>
  );
}
