/*
 * Leads the applicant from the camera permission to an uploaded photo of the PAN card. The
 * permission picks the content: "granted" shows the camera, and other values show a page that asks
 * for access, with the loading state set while the answer is still null. `usePicture` links the
 * camera with the upload: `shutter` carries the callbacks that PhotoCamera needs, and `isBusy`
 * sets the loading state during the work. A successful upload finishes the step, and a failed one
 * leaves the camera ready for another photo.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCameraAccess } from '../../../core/helpers/useCameraAccess';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useStepDone } from '../../../shared/application/useStepDone';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PhotoCamera } from './PhotoCamera';
import { uploadDocument } from './uploadDocument';
import { usePicture } from './usePicture';

/**
 * Width divided by height, about 1.585. PhotoCamera makes the frame 85% as wide as the screen, so
 * on a screen 400 wide the frame is 340 wide and about 214 high.
 */
const ID_CARD = 85.6 / 54;
/** Maximum size of the photo, in pixels. A portrait photo becomes 500 pixels wide and less than 1500 pixels high. */
const wish = { width: 500, height: 1500, quality: 0.75 };

/** Takes a photo of the PAN card and sends it to the bank. */
export default function DocumentScan() {
  const navigation = useNavigation();
  const finishStep = useStepDone();
  const [flash, setFlash] = useState(false);
  const { access, askForCamera } = useCameraAccess(() =>
    toast.show('Please allow Camera to Activate Quorvel!'),
  );
  // `void` makes the callback return undefined whatever `event` returns, because the return value
  // of an effect is meant for a cleanup function.
  useFocusEffect(() => void analytics.event('Page_DocumentScan'));

  // Hands over the next step as a function instead of calling it here. With undefined there is no
  // next step, and the applicant can press the shutter again.
  const { isBusy, shutter } = usePicture(async (picture) =>
    (await uploadDocument('PAN', picture)) ? finishStep : undefined,
  );

  // The arrow comes after PhotoCamera, because later siblings are drawn on top and it would
  // otherwise be hidden behind the camera. On the other page, the flag for `askForCamera` is true
  // only if access is "blocked", which matches the label "Open settings".
  return (
    <Screen navigation={navigation} isLoading={access === null || isBusy}>
      {access === 'granted' ? (
        <>
          <PhotoCamera
            side="back"
            flash={flash}
            wish={wish}
            title="Take a photo of your PAN card"
            hint="Place your PAN card on a dark surface. Fit it in the frame."
            frameRatio={ID_CARD}
            {...shutter}
          >
            <Touchable
              label="Flash"
              role="switch"
              state={{ checked: flash }}
              onPress={() => setFlash(!flash)}
              style={[styles.flash, flash && styles.flashOn]}
            >
              <Icon name="flash-on" size={22} color={flash ? THEME.text_black : THEME.text_white} />
            </Touchable>
          </PhotoCamera>
          <BackArrow
            icon="arrow-back"
            color={THEME.text_white}
            onPress={navigation.goBack}
            style={styles.back}
          />
        </>
      ) : (
        <View style={styles.refused}>
          <BackArrow
            icon="arrow-back"
            color={THEME.text_black}
            onPress={navigation.goBack}
            style={styles.back}
          />
          <RoundIcon name="camera-alt" size={88} />
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            Please allow camera access
          </VynText>
          <VynText size="s" color={THEME.text_body_main} style={styles.text}>
            The bank needs a photo of your PAN card. We share it only with the bank.
          </VynText>
          <VynButton
            text={access === 'blocked' ? 'Open settings' : 'Allow camera'}
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={() => askForCamera(access === 'blocked')}
          />
        </View>
      )}
    </Screen>
  );
}

/**
 * The flash button is positioned absolutely, so it takes no room in the row of controls and the
 * shutter button stays centred. The suffix 33 is the alpha value of a hex colour, 0x33 / 255 =
 * 0.2, so the button is a faint white until `flashOn` replaces its background.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: DIMENSIONS.SPACING.s, left: DIMENSIONS.SPACING.s },
  flash: {
    position: 'absolute',
    right: DIMENSIONS.SPACING.xl,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${THEME.bg_white}33`,
  },
  flashOn: { backgroundColor: THEME.rewards_yellow },
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 23 },
});
