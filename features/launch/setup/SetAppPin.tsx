import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { fireAppSetIdEvent } from '../../../core/device/fireAppSetIdEvent';
import { useKeyboard } from '../../../core/helpers/useKeyboard';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CodeCells } from '../../../ui/forms/CodeCells';
import { FormCard } from '../../../ui/forms/FormCard';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import type { TextInputHandle } from '../../../ui/TextInput';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { useTask } from '../useTask';
import { BiometricsOption } from './BiometricsOption';
import { PinPicture } from './PinPicture';
import { registerAppPin } from './registerAppPin';
import { useDeviceToken } from './useDeviceToken';
import { useSensor } from './useSensor';
import { useSignUpNumber } from './useSignUpNumber';

const PIN_LENGTH = 4;

/** The last step of a sign-up: the PIN, typed twice, and the phone's biometrics where it has any. */
export default function SetAppPin() {
  const navigation = useNavigation();
  const mobile = useSignUpNumber('SetAppPin');
  const resetFlow = useParams('SetAppPin')?.resetFlow ?? false;
  const authToken = useDeviceToken(() => navigation.navigate('MobileNumber'));
  const sensor = useSensor();
  const { isBusy, run } = useTask();
  const keyboardHeight = useKeyboard();
  const { bottom } = useInsets();

  const [codeSet, setCodeSet] = useState('');
  const [codeConfirm, setCodeConfirm] = useState('');
  const [passwordHide, setPasswordHide] = useState(true);
  const [fingerPrintEnabled, setFingerPrintEnabled] = useState(true);
  const confirmation = useRef<TextInputHandle>(null);

  const isConfirmEditable = codeSet.length === PIN_LENGTH;
  const isReady = isConfirmEditable && codeConfirm === codeSet && authToken !== null;

  useEffect(() => void fireAppSetIdEvent(), []);
  useEffect(() => {
    if (isConfirmEditable) confirmation.current?.focus();
  }, [isConfirmEditable]);
  useFocusEffect(() => {
    analytics.event('Page_SetAppPin');
    postHogCapture.screen({ pageName: 'Page_SetAppPin' });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_SetPIN' });
    if (!resetFlow) analytics.event('Onboarding_Status', { page: 'SetAppPin' });
  });

  const changeCode = (code: string) => {
    setCodeSet(code);
    // What confirmed the code before says nothing about this one.
    setCodeConfirm('');
  };

  const matchPins = (confirmed: string) => {
    Keyboard.dismiss();
    if (confirmed === codeSet) return;
    changeCode('');
    toast.show('Ensure your Passwords match', 'long');
  };

  const submit = () =>
    run(async () => {
      if (!authToken) return;
      analytics.event('Action_SetAppPin');
      amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'Action_SetAppPin' });
      postHogCapture.tocuhEvent({ action: 'Action_SetAppPin', pageName: 'Page_SetAppPin' });
      const useBiometrics = fingerPrintEnabled && sensor !== null;
      const outcome = await registerAppPin({ pin: codeSet, mobile, authToken, useBiometrics, resetFlow });
      if ('open' in outcome) return () => navigation.navigate(outcome.open);
      toast.show(outcome.message, 'long');
    });

  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      onBackPress={() => isBusy}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.page,
          { paddingBottom: Math.max(keyboardHeight, bottom) + DIMENSIONS.SPACING.l },
        ]}
      >
        <PinPicture width={SCREEN_WIDTH * 0.42} />
        <View style={styles.head}>
          <VynText accessibilityRole="header" size="xl" fontStyle="bold">
            Set your app PIN
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.lead}>
            These 4 digits open Quorvel on this phone.{'\n'}Choose ones that only you would think of.
          </VynText>
        </View>

        <FormCard style={styles.card}>
          <View style={styles.entry}>
            <View style={styles.labels}>
              <VynText fontStyle="medium">New PIN</VynText>
              <UnderlineButton
                text={passwordHide ? 'Show Password' : 'Hide Password'}
                color="primary"
                fontSize="xxs"
                onPress={() => setPasswordHide(!passwordHide)}
              />
            </View>
            <CodeCells
              label="New PIN"
              value={codeSet}
              codeLength={PIN_LENGTH}
              onChange={changeCode}
              isMasked={passwordHide}
              autoFocus
            />
          </View>
          <View style={[styles.entry, !isConfirmEditable && styles.later]}>
            <VynText fontStyle="medium" textAlign="left">
              Enter it once more
            </VynText>
            <CodeCells
              ref={confirmation}
              label="Enter it once more"
              value={codeConfirm}
              codeLength={PIN_LENGTH}
              onChange={setCodeConfirm}
              onFulfill={matchPins}
              isMasked={passwordHide}
              disabled={!isConfirmEditable}
            />
          </View>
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

        <VynButton
          text="Set PIN"
          type={isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={submit}
        />
        <View style={styles.promise}>
          <Icon name="lock" size={14} color={THEME.text_processing} />
          <VynText size="xxs" color={THEME.text_processing}>
            Nobody at Quorvel will ever ask you for it
          </VynText>
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingTop: DIMENSIONS.SPACING.l, gap: DIMENSIONS.SPACING.m },
  head: { gap: DIMENSIONS.SPACING.s },
  lead: { lineHeight: 21 },
  card: {
    gap: DIMENSIONS.SPACING.m,
    paddingTop: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
  entry: { gap: DIMENSIONS.SPACING.s },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  later: { opacity: 0.45 },
  line: { height: 1, backgroundColor: THEME.borderColor },
  promise: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
