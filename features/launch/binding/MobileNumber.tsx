/*
 * Renders the page on which a mobile number is entered and follows the verification of its SIM
 * card. The component keeps no state of its own: the number, the error, the loaders and the
 * visibility of the three modals come from `useMobileNumber`, and callbacks of the same hook
 * change them. Pressing "Continue" or submitting from the keyboard calls `submitMobileNumber`;
 * after that, the flags decide whether the form, the progress view or a modal is visible. The
 * route's params only change the explanation and decide whether the customer can go back to the
 * PIN.
 */
import { useEffect } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { endSession } from '../../../core/session/endSession';
import { analytics } from '../../../platform/analytics';
import { os } from '../../../platform/os';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BindingProgress } from './BindingProgress';
import { NumberField } from './NumberField';
import { PermissionConsentModal } from './PermissionConsentModal';
import { SelectSimModal } from './SelectSimModal';
import { useMobileNumber } from './useMobileNumber';
import { VerificationSMSModal } from './VerificationSMSModal';

/**
 * Shared by the three analytics calls on focus and by the touch event in `submit`, so that the
 * page has the same name in each of them.
 */
const pageName = 'Page_PhoneNumber';

/** Explains why the customer must verify the mobile number again. Undefined if no explanation is needed. */
function reasonOf(params: Routes['MobileNumber']): string | undefined {
  // The order matters if both flags are set: the hidden SIM card wins over the logout. Without
  // params or flags, the result is undefined and the page shows its general hint through `??`.
  if (params?.isSimHidden)
    return 'We couldn’t check the SIM card in your phone. Please verify your mobile number again.';
  if (params?.isLoggedOut) return 'Your phone must be verified again before you can log in.';
}

/**
 * First page of the login: the customer enters the mobile number, and the app verifies its SIM card. The page also
 * opens if the phone has lost the data for a login with the PIN.
 */
export default function MobileNumber() {
  const navigation = useNavigation();
  const state = useMobileNumber();
  const params = useParams('MobileNumber');
  // False while a verification runs, even if the param is true. This removes the back arrow and
  // makes `goBack` do nothing, so the customer can't end the session in the middle of an attempt.
  const mayReturnToPin = params?.mayReturnToPin === true && !state.showSimBindingLoader;
  const mobile = state.phoneNumberState ?? '';

  // The effect does nothing on mount and only returns its cleanup. `getState()` is read when the
  // page unmounts, so the cleanup doesn't depend on the values of the first render. A page that
  // opens above this one doesn't unmount it, so the entered number is kept for the way back.
  useEffect(() => () => useMobileNumber.getState().reset(), []);

  useFocusEffect(() => {
    // A finished `SimBinding` leaves `showSimBindingLoader` on. Without this call, a customer who
    // returns would see the progress view of an attempt that is over, with neither the button nor
    // the back arrow.
    state.clearLoaders();
    analytics.event(pageName);
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
    postHogCapture.screen({ pageName });
  });

  // Used by both the button and the keyboard's submit key. The events are sent before
  // `submitMobileNumber` runs, so they count attempts, whatever becomes of them.
  const submit = () => {
    const action = 'Action_RequestOTPSMS';
    analytics.event(action);
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: action });
    postHogCapture.tocuhEvent({ pageName, action });
    Keyboard.dismiss();
    state.submitMobileNumber();
  };

  // Serves both the back arrow and the `onBackPress` of `Screen`.
  const goBack = () => {
    if (mayReturnToPin) {
      // Ends the session, so that the login with the PIN starts without old data. If another mobile number was entered
      // on this page, the session contains the data of that number's customer.
      endSession();
      navigation.navigate('AppPinLogin');
    }
    // In React Native's convention for back handlers, true means that the press is handled. It is
    // also returned if nothing was done, so a back press without a way to the PIN is swallowed.
    return true;
  };

  // The modals stand outside the choice between form and progress view, because `SimBinding` asks
  // for the SIM card while `showSimBindingLoader` is still on. Inside the form's branch,
  // `SelectSimModal` would be unmounted at that moment. `NumberField` does unmount, but its text
  // survives in the hook's state.
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={
        !state.showSimBindingLoader && (
          <VynButton
            type={state.showLoader ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            text="Continue"
            onPress={submit}
          />
        )
      }
    >
      {mayReturnToPin && (
        <View style={styles.back}>
          <BackArrow onPress={goBack} icon="arrow-back" color={THEME.text_black} />
        </View>
      )}
      {state.showSimBindingLoader ? (
        <BindingProgress mobile={mobile} />
      ) : (
        <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          <VynText size="xxl" fontStyle="bold" textAlign="left" accessibilityRole="header">
            What’s your mobile number?
          </VynText>
          <VynText size="m" color={THEME.text_body_main} textAlign="left" style={styles.subtitle}>
            {reasonOf(params) ??
              'Use the number registered with your card or application. New here? Use your own number.'}
          </VynText>
          <NumberField
            value={state.phoneNumberState}
            error={state.error}
            disabled={state.showLoader}
            onChange={state.handleChange}
            onSubmit={submit}
          />
          <View style={styles.note}>
            <Icon name="security" size={20} color={THEME.waitlist_blue} />
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.noteText}>
              The SIM card with this number must be in your phone. We’ll send one SMS from your phone to
              verify the number.
            </VynText>
          </View>
        </ScrollView>
      )}
      <PermissionConsentModal
        showPermissionConsentModal={state.showPermissionConsentModal}
        setShowPermissionConsentModal={state.setShowPermissionConsentModal}
        proceedToTakePermission={state.proceedToTakePermission}
      />
      <VerificationSMSModal
        isVisible={state.showVerificationSMSModal}
        mobile={mobile}
        onClose={state.closeVerificationSMSModal}
        onProceed={state.proceedToSendSms}
        onOpenSettings={os.name === 'android' && !state.hasSmsPermission ? state.openSettings : undefined}
      />
      <SelectSimModal
        isVisible={state.showSelectSimModal}
        mobile={mobile}
        sims={state.simDetails}
        onSelect={state.selectSim}
        onClose={state.stop}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: { alignItems: 'flex-start', paddingTop: ARROW_TOP, paddingLeft: '7.5%' },
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingTop: DIMENSIONS.SPACING.xxxl,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  subtitle: { marginTop: DIMENSIONS.SPACING.sm, marginBottom: DIMENSIONS.SPACING.xl, lineHeight: 24 },
  note: { flexDirection: 'row', marginTop: DIMENSIONS.SPACING.s },
  noteText: { flex: 1, marginLeft: DIMENSIONS.SPACING.sm, lineHeight: 18 },
});
