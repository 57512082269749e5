import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { EndPage } from '../../decision/ends/EndPage';
import { KycPicture } from '../../kyc-hub/KycPicture';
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
