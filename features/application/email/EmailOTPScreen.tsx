/*
 * Checks the OTP sent to the new email ID and passes the email ID and phone number on to the PAN
 * page. Submitting and resending both run through the `run` task of `useEmailChange`, so they
 * share `isBusy`, and `isChecking` records which of the two ran last. The countdown limits how
 * soon another OTP can be requested.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { ResendCode } from '../../../shared/application/kit/ResendCode';
import { CodeInput } from '../../../ui/forms/CodeInput';
import { FormCard } from '../../../ui/forms/FormCard';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { useCountdown } from '../../../ui/useCountdown';
import { showRefusal, useEmailChange } from './useEmailChange';

const pageName = 'EmailOTPScreen';
const CODE_LENGTH = 4;

export default function EmailOTPScreen() {
  const navigation = useNavigation();
  const email = useParams('EmailOTPScreen')?.email ?? '';
  const { otpPhoneNumber, changeTo, isBusy, run, send } = useEmailChange('EmailOTPScreen');
  // Counts from 40 and ends at 1 instead of 0, so a new OTP can be requested after 39 seconds.
  const { left, isOver, restart } = useCountdown(40, { last: 1 });
  const [otp, setOtp] = useState('');
  // Means something only together with `isBusy`: it isn't reset when a check ends, but the input
  // is locked only while both are true.
  const [isChecking, setIsChecking] = useState(false);

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  // Takes the code as an argument because `CodeInput` calls it as soon as the last digit is
  // entered, when `otp` in this render can still hold the shorter code. The Confirm button passes
  // `otp` itself.
  const submitDetails = (code: string) =>
    run(async () => {
      setIsChecking(true);
      EventLogger.actionEvent({ pageName, action: 'SubmitOTP' });
      // A 412 means a wrong OTP, and the page stays open for another try. Other statuses get the
      // general messages of `showRefusal`.
      const refuse = (status: number) =>
        status === 412 ? toast.show('Please enter the correct OTP', 'long') : showRefusal(status);
      if (!(await send('verifyCode', { email, otp: code }, refuse))) return;
      return () => navigation.navigate('ConfirmPanNumber', { otpPhoneNumber, email });
    });

  const resendOTPToEmail = () =>
    run(async () => {
      // Keeps the input usable during this request. If it were still true from an earlier check,
      // `isBusy` would lock the input.
      setIsChecking(false);
      EventLogger.actionEvent({ pageName, action: 'ResendOTP' });
      // Restarts before the request is sent, so the customer has to wait for the countdown even if
      // the request fails.
      restart();
      // The result isn't needed, because the page stays open either way. A 412 passes without a
      // message here.
      await send('sendAgain', changeTo(email), (status) => {
        if (status !== 412) showRefusal(status);
      });
      return undefined;
    });

  return (
    <ConfirmComp
      navigation={navigation}
      title="Enter OTP"
      subTitle={`We have sent it to\n${email}`}
      headerSvgComp={<RoundIcon name="email" size={56} />}
      justifyContent="flex-start"
      onBackPress={() => navigation.navigate('UpdateEmailAddress')}
      isLoading={isBusy}
      isConfirmActive={otp.length === CODE_LENGTH}
      inActiveMsg={null}
      onConfirmPress={() => submitDetails(otp)}
    >
      <FormCard style={styles.card}>
        <CodeInput
          label="OTP sent to your email ID"
          value={otp}
          codeLength={CODE_LENGTH}
          onChange={setOtp}
          onFulfill={submitDetails}
          // `isBusy` is also true while a new OTP is requested. The customer can already type then.
          isLocked={isBusy && isChecking}
          textContentType="oneTimeCode"
          autoFocus
        />
        <ResendCode timer={left} canResend={isOver} isBusy={isBusy} onResend={resendOTPToEmail} />
      </FormCard>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.s,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
});
