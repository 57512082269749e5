/*
 * Lets the applicant send the selfie or take another one. SelfieScreen leaves the picture in the
 * first element of a shared array, and this page reads it there. Without a picture, the page
 * renders nothing and a focus effect leads to TakeASelfie. Sending runs as a task that sets the
 * loading state, and moves on only if the upload succeeds.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { useStepDone } from '../../../shared/application/useStepDone';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { uploadDocument } from './uploadDocument';

/** Shows the selfie, and sends it to the bank if the applicant accepts it. */
export default function SelfiePreview() {
  const navigation = useNavigation();
  const finishStep = useStepDone();
  const { isBusy, run } = useTask();
  // A change of this global array doesn't render the page by itself. The picture read here is both
  // the one shown and the one sent, so the two can't differ.
  const selfie = GLOBAL_DATA.userSelfieImageObject[0];

  // The redirect has to wait for an effect, because a component mustn't navigate while it renders.
  // `replace` takes this empty page out of the history, so going back doesn't lead to it.
  useFocusEffect(() => {
    analytics.event('Page_SelfiePreview');
    analytics.event('Onboarding_Status', { page: 'SelfiePreview' });
    postHogCapture.screen({ pageName: 'SelfiePreview' });
    // After a restart of the app, the applicant has to take a new selfie, because the selfie was only in memory.
    if (!GLOBAL_DATA.userSelfieImageObject[0]) navigation.replace('TakeASelfie');
  });

  // Has to stay below the hooks, because React needs the same hooks in each render. It also
  // guarantees a picture for `send` and the image below.
  if (!selfie) return null;

  // Resolves to the next step, or to undefined if the upload failed. The page then stays open and
  // the button can be pressed again.
  const send = () => run(async () => ((await uploadDocument('PHOTO', selfie)) ? finishStep : undefined));

  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      footer={
        <>
          <VynButton text="Use this selfie" onPress={send} />
          <VynButton text="Retake" {...tinted} onPress={() => navigation.navigate('SelfieScreen')} />
        </>
      }
    >
      <CommonHeader text="Your selfie" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={{ uri: selfie.uri }} accessibilityLabel="Your selfie" style={styles.selfie} />
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          Is your full face visible and clear?
        </VynText>
      </ScrollView>
    </Screen>
  );
}

/**
 * The width follows from the height: on a screen 800 high, the selfie is 336 high and 0.8 * 336 =
 * 268.8 wide. The oversized radius rounds its ends fully.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  selfie: {
    height: SCREEN_HEIGHT * 0.42,
    aspectRatio: 0.8,
    borderRadius: SCREEN_WIDTH,
    borderWidth: 4,
    borderColor: THEME.waitlist_blue,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
});
