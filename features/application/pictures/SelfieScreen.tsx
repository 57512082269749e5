import { useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import type { Picture } from '../../../platform/camera';
import { toast } from '../../../platform/toast';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { CameraDrawer } from './CameraDrawer';
import { checkFace } from './checkFace';
import { PhotoCamera } from './PhotoCamera';
import { useCameraAccess } from './useCameraAccess';

/** The bank's services know these pictures with the orientation that phones write. */
const wish = { width: 800, height: 800, mirrored: true, orientation: 6 };

/** Takes the selfie and has it examined at once. */
export default function SelfieScreen() {
  const navigation = useNavigation();
  const [isChecking, setIsChecking] = useState(false);
  const { access } = useCameraAccess((answer) => {
    toast.show('Please grant Camera Permission!');
    return answer === 'denied';
  });
  const isRefused = access !== null && access !== 'granted' && access !== 'denied';

  useFocusEffect(() => {
    analytics.event('Page_SelfieScreen');
    analytics.event('Onboarding_Status', { page: 'SelfieScreen' });
  });

  const check = async (selfie: Picture) => {
    GLOBAL_DATA.userSelfieImageObject[0] = selfie;
    const isAccepted = await checkFace(selfie);
    if (isAccepted) navigation.whenInFront(() => navigation.navigate('SelfiePreview'));
    setIsChecking(false);
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      isLoading={isChecking || access === null || access === 'denied'}
    >
      {access === 'granted' && (
        <PhotoCamera
          side="front"
          wish={wish}
          title="Please take a selfie"
          hint="Make sure your face covers the entire screen."
          frameRatio={0.8}
          isRound
          onTaken={() => setIsChecking(true)}
          onPicture={check}
          onFailure={() => setIsChecking(false)}
        />
      )}
      <CameraDrawer isVisible={isRefused} closeModal={() => navigation.navigate('TakeASelfie')} />
    </Screen>
  );
}
