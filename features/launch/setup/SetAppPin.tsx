/*
 * Collects a new app PIN and registers it with the token from the sign-up. PinEntries reports the
 * typed digits into one state object and calls matchPins when the second entry is complete. The
 * button turns active only if both entries agree and a token exists; submit then hands everything
 * to registerAppPin and follows the page it names or shows its message. Without a token, an effect
 * sends the customer to the mobile number page instead.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { fireAppSetIdEvent } from '../../../core/device/fireAppSetIdEvent';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useSignUpNumber } from '../../../shared/launch/setup/useSignUpNumber';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { FormCard } from '../../../ui/forms/FormCard';
import { isConfirmed, noPin, PinEntries, PinPromise } from '../../../ui/forms/PinEntries';
import { useSensor } from '../../../ui/icons/SensorIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { leaveFor } from '../leaveFor';
import { BiometricsOption } from './BiometricsOption';
import { PinIllustration } from './PinIllustration';
import { registerAppPin } from './registerAppPin';
import { SIGN_UP } from './SIGN_UP';

/**
 * Last page of the sign-up. The customer enters a new app PIN twice, and can turn on biometrics if the phone supports
 * them.
 */
export default function SetAppPin() {
  const navigation = useNavigation();
  const mobile = useSignUpNumber('SetAppPin');
  // The page can be opened without params, in which case it counts as part of a normal sign-up and
  // not as a reset.
  const resetFlow = useParams('SetAppPin')?.resetFlow ?? false;
  // Reads the token once, in the first render, and keeps it. Later changes to the shared value
  // neither render the page again nor trigger the redirect below.
  const [authToken] = useState(() => SIGN_UP.authToken);
  const sensor = useSensor();
  const { isBusy, run } = useTask();

  const [typed, setTyped] = useState(noPin);
  // Starts as true even on a phone without a sensor, where no switch is shown, so it can't be used
  // alone to decide about biometrics.
  const [fingerPrintEnabled, setFingerPrintEnabled] = useState(true);

  // Recomputed on each render from both entries. After 7391 and 7391 it is true, and deleting one
  // digit of the first PIN makes it false again.
  const isReady = isConfirmed(typed) && authToken !== null;

  useEffect(() => {
    fireAppSetIdEvent();
    // If there is no token, the customer hasn't verified the mobile number yet, so the page to verify it opens.
    if (!authToken) navigation.navigate('MobileNumber');
  }, [authToken, navigation]);
  useFocusEffect(() => {
    analytics.event('Page_SetAppPin');
    postHogCapture.screen({ pageName: 'Page_SetAppPin' });
    // Amplitude gets the name Page_SetPIN, while the other two services get Page_SetAppPin, so
    // look for both when comparing their records.
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_SetPIN' });
    // A reset is done by a customer who already has an account, so it is kept out of the
    // onboarding numbers.
    if (!resetFlow) analytics.event('Onboarding_Status', { page: 'SetAppPin' });
  });

  // Receives the completed second entry as an argument and compares it with the first PIN. With
  // 7391 and then 7319, both fields are emptied, since the mistake may be in either one.
  const matchPins = (confirmed: string) => {
    Keyboard.dismiss();
    if (confirmed === typed.pin) return;
    setTyped(noPin);
    toast.show('Ensure your PINs match', 'long');
  };

  const submit = () =>
    run(async () => {
      // The button already needs a token to be active. The check here also narrows the type, so
      // that registerAppPin gets a string and not null.
      if (!authToken) return;
      analytics.event('Action_SetAppPin');
      amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'Action_SetAppPin' });
      postHogCapture.tocuhEvent({ action: 'Action_SetAppPin', pageName: 'Page_SetAppPin' });
      // Needs both the customer's choice and a sensor, because the choice is true by default.
      const useBiometrics = fingerPrintEnabled && sensor !== null;
      const outcome = await registerAppPin({ pin: typed.pin, mobile, authToken, useBiometrics, resetFlow });
      // An outcome with open names where to go next, and leaveFor is returned as a function so
      // that run calls it after the work. Any other outcome has a message, and the PINs stay
      // filled in for another try.
      if ('open' in outcome) return () => leaveFor(outcome.open, navigation);
      toast.show(outcome.message, 'long');
    });

  // The back press is blocked only while the PIN is being registered. In the scroll view, the
  // handled setting lets a tap on a button or switch work at once while the keyboard is open,
  // instead of only closing it.
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      onBackPress={() => isBusy}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Set PIN"
          type={isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={submit}
        />
      }
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <PinIllustration width={SCREEN_WIDTH * 0.42} />
        <View style={styles.head}>
          <VynText accessibilityRole="header" size="xl" fontStyle="bold">
            Set your app PIN
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.lead}>
            Use this PIN to open the Quorvel app.{'\n'}Choose a PIN that is hard to guess.
          </VynText>
        </View>

        <FormCard style={styles.card}>
          <PinEntries typed={typed} onChange={setTyped} onFulfill={matchPins} />
          {sensor && (
            <>
              <View style={styles.line} />
              <BiometricsOption
                sensor={sensor}
                isOn={fingerPrintEnabled}
                onToggle={() => setFingerPrintEnabled(!fingerPrintEnabled)}
              />
            </>
          )}
        </FormCard>

        <PinPromise />
      </ScrollView>
    </Screen>
  );
}

/**
 * The line belongs to the biometrics option and is rendered together with it, so the card has no
 * loose divider on phones without a sensor.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.m, paddingVertical: DIMENSIONS.SPACING.l },
  head: { gap: DIMENSIONS.SPACING.s },
  lead: { lineHeight: 21 },
  card: {
    gap: DIMENSIONS.SPACING.m,
    paddingTop: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
  line: { height: 1, backgroundColor: THEME.borderColor },
});
