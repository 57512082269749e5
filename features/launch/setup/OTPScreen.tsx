/*
 * Lets the customer enter the OTP from the SMS and moves on to EmailSignIn once it is verified. A
 * code arrives either from the cells or from useSmsCode, and both ways end in submit, which
 * differs only in the action name it logs. submit runs inside useTask, whose busy flag drives the
 * loading state and the back press. A refused code leaves the customer on the page with empty
 * cells and a toast. The countdown for a new OTP comes from useOtpResend and runs independently of
 * the verification.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useSignUpNumber } from '../../../shared/launch/setup/useSignUpNumber';
import { CODE_LENGTH, useSmsCode } from '../../../shared/launch/setup/useSmsCode';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CodeInput } from '../../../ui/forms/CodeInput';
import { FormCard } from '../../../ui/forms/FormCard';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { ARROW_TOP } from '../../../ui/headers/BackArrow';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { verifyOtp } from './otpRequests';
import { useOtpResend } from './useOtpResend';

/**
 * Sends the same action name to three logging services, so that their records of one step can be
 * compared.
 */
const logAction = (action: string) => {
  analytics.event(action);
  postHogCapture.tocuhEvent({ action, pageName: 'OTPScreen' });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: action });
};

export default function OTPScreen() {
  const navigation = useNavigation();
  const mobile = useSignUpNumber('OTPScreen');
  const { isBusy, run } = useTask();
  const { timer, enableOtpButton, resend } = useOtpResend(mobile);
  // While the countdown runs, this passes false. After it, the text equals the line that then
  // appears below the cells, so keep the two in step.
  useAnnouncement(enableOtpButton && 'Didn’t get the OTP?');
  const [otp, setOtp] = useState('');

  useFocusEffect(() => {
    analytics.event('Page_VerifyOTP');
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_VerifyOTP' });
    postHogCapture.screen({ pageName: 'Page_VerifyOTP' });
    const { existing, eligible } = GLOBAL_DATA;
    // The strict comparison matters: if it isn't known yet whether the customer exists, the value
    // isn't false and no onboarding event is sent.
    if (existing === false) analytics.event('Onboarding_Status', { page: 'VerifyOTP', eligible });
  });

  // Takes the code as an argument rather than reading the otp state, because a state update shows
  // up only in the next render and the caller may have set it just before.
  const submit = (code: string, action: string) =>
    run(async () => {
      Keyboard.dismiss();
      logAction(action);
      const message = await verifyOtp(code, mobile);
      // Null means success, and a string is the text to show. On success the navigation is
      // returned as a function, which run calls once the work is done.
      if (message === null) return () => navigation.navigate('EmailSignIn', { otpPhoneNumber: mobile });
      toast.show(message, 'long');
      // Empties the cells so that the next code can be typed from the start. After a wrong 9999,
      // for instance, the customer can enter 1234 without deleting anything.
      setOtp('');
    });
  const handlehandlerOnFulfill = (code: string) => submit(code, 'Action_ConfirmOTP');

  // Fills the cells as well as submitting, so the customer sees which code is being verified.
  useSmsCode((code) => {
    setOtp(code);
    submit(code, 'Action_AutoConfirmOTP');
  });

  // The back press is swallowed only while a request runs, as isBusy is then true. Otherwise the
  // handler returns false and leaves the press to the default action.
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      onBackPress={() => isBusy}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <View style={styles.page}>
        <FormHeaders.NewTitle
          title="Enter OTP"
          // The non-breaking space (\u00a0) keeps the number on one line.
          subtitle={`We’ve sent a 4-digit OTP to +91\u00a0${mobile}`}
          navigation={navigation}
        />
        <FormCard style={styles.card}>
          <CodeInput
            label="OTP from the SMS"
            value={otp}
            codeLength={CODE_LENGTH}
            onChange={setOtp}
            onFulfill={handlehandlerOnFulfill}
            textContentType="oneTimeCode"
            autoFocus
          />
          <VynText size="xxs" color={THEME.text_processing}>
            {enableOtpButton ? 'Didn’t get the OTP?' : `Resend OTP in ${timer} s`}
          </VynText>
          <View style={styles.ways}>
            <UnderlineButton
              text="Resend OTP"
              color={enableOtpButton ? undefined : THEME.text_gray}
              fontStyle="medium"
              onPress={() => resend('sms')}
            />
            <UnderlineButton
              text="Get OTP by call"
              color={enableOtpButton ? undefined : THEME.text_gray}
              fontStyle="medium"
              onPress={() => resend('call')}
            />
          </View>
        </FormCard>
      </View>
    </Screen>
  );
}

/**
 * ARROW_TOP comes from the back arrow's module, so the top of the page follows the arrow if that
 * is moved.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: ARROW_TOP, gap: DIMENSIONS.SPACING.l },
  card: {
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: DIMENSIONS.SPACING.xl },
});
