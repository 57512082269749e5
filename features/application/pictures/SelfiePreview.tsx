import { useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { useStepDone } from '../../../shared/application/useStepDone';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { uploadDocument } from './uploadDocument';

/** Shows the selfie and sends it to the bank. */
export default function SelfiePreview() {
  const navigation = useNavigation();
  const finishStep = useStepDone();
  const [state, setState] = useState<'shown' | 'sending' | 'sent'>('shown');
  const selfie = GLOBAL_DATA.userSelfieImageObject[0];

  useFocusEffect(() => {
    analytics.event('Page_SelfiePreview');
    analytics.event('Onboarding_Status', { page: 'SelfiePreview' });
    postHogCapture.screen({ pageName: 'SelfiePreview' });
    setState((before) => (before === 'sent' ? 'shown' : before));
    // The picture goes with the app's process.
    if (!GLOBAL_DATA.userSelfieImageObject[0]) navigation.replace('TakeASelfie');
  });

  if (!selfie) return null;

  const send = async () => {
    setState('sending');
    const isThere = await uploadDocument('PHOTO', selfie);
    setState(isThere ? 'sent' : 'shown');
    if (isThere) finishStep();
  };

  return (
    <Screen
      navigation={navigation}
      isLoading={state === 'sending'}
      foot={
        <>
          <VynButton
            text="Use this selfie"
            type={state === 'sent' ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            onPress={send}
          />
          <VynButton text="Take another" {...tinted} onPress={() => navigation.navigate('SelfieScreen')} />
        </>
      }
    >
      <CommonHeader text="Your selfie" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={{ uri: selfie.uri }} accessibilityLabel="Your selfie" style={styles.selfie} />
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          Can your whole face be seen, and is it sharp?
        </VynText>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
  selfie: {
    height: SCREEN_HEIGHT * 0.42,
    aspectRatio: 0.8,
    borderRadius: SCREEN_WIDTH,
    borderWidth: 4,
    borderColor: THEME.waitlist_blue,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
});
