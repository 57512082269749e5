/*
 * Takes the selfie and opens SelfiePreview only after `checkFace` has accepted it. The permission
 * drives the page: null and "denied" keep the loading state, "granted" shows the camera, and any
 * other answer opens the drawer, which leads back to TakeASelfie. The picture travels to the
 * preview through GLOBAL_DATA, not through the navigation.
 */
import { useCameraAccess } from '../../../core/helpers/useCameraAccess';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { CameraDrawer } from './CameraDrawer';
import { checkFace } from './checkFace';
import { PhotoCamera } from './PhotoCamera';
import { usePicture } from './usePicture';

/** Options for the selfie. The EXIF orientation must be 6, because the bank's services expect this value. */
const wish = { width: 800, height: 800, mirrored: true, orientation: 6 };

/** Takes a selfie and checks that it shows one clear face. */
export default function SelfieScreen() {
  const navigation = useNavigation();
  // Returns true only for "denied", the refusal for which `isRefused` stays false and no drawer
  // opens.
  const { access } = useCameraAccess((answer) => {
    toast.show('Please grant Camera Permission!');
    return answer === 'denied';
  });
  const isRefused = access !== null && access !== 'granted' && access !== 'denied';

  useFocusEffect(() => {
    analytics.event('Page_SelfieScreen');
    analytics.event('Onboarding_Status', { page: 'SelfieScreen' });
  });

  // Stores the selfie before the check, so that the preview finds it as soon as it opens. A
  // rejected selfie stays there until the next photo replaces it. The navigation is returned as a
  // function, so that it can wait while another page is open.
  const { isBusy, shutter } = usePicture(async (selfie) => {
    GLOBAL_DATA.userSelfieImageObject[0] = selfie;
    return (await checkFace(selfie)) ? () => navigation.navigate('SelfiePreview') : undefined;
  });

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      isLoading={isBusy || access === null || access === 'denied'}
    >
      {access === 'granted' && (
        <PhotoCamera
          side="front"
          wish={wish}
          title="Please take a selfie"
          hint="Make sure your face covers the entire screen."
          frameRatio={0.8}
          isRound
          {...shutter}
        />
      )}
      <CameraDrawer isVisible={isRefused} closeModal={() => navigation.navigate('TakeASelfie')} />
    </Screen>
  );
}
