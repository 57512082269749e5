/*
 * Asks the account aggregator to send an OTP as soon as the page opens, then submits the code that
 * the customer enters. If sending fails, an error with a button for another try replaces the
 * input. If the code is accepted, the page with the linked accounts opens; otherwise the customer
 * stays here with an empty input.
 */
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CodeInputContainer } from '../../../ui/forms/CodeInputContainer';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useClient } from './useClient';

/**
 * Used for both the input and the Verify button. If the two differed, the button might never
 * become active.
 */
const LENGTH = 6;

export default function AccountAggregatorOTP() {
  const navigation = useNavigation();
  const client = useClient();
  const { isBusy: isVerifying, run } = useTask();
  const [otp, setOtp] = useState('');
  /** True if the OTP was sent, false if this has failed. Undefined while the request is pending. */
  const [isSent, setIsSent] = useState<boolean>();

  // Sends the first OTP and each later one. `useCallback` keeps the function the same between
  // renders; without it, the effect below would request a new OTP after every render.
  const requestAAOtp = useCallback(async () => {
    // Hides an earlier error and shows the input again while the new request is pending.
    setIsSent(undefined);
    const { status } = await client.ask('loginOtp');
    setIsSent(status === 'SUCCESS');
    toast.show(
      status === 'SUCCESS' ? 'OTP has been sent' : 'Something went wrong! Please retry after some time',
      'long',
    );
  }, [client]);
  useEffect(() => {
    requestAAOtp();
  }, [requestAAOtp]);

  const validateAAOtp = () =>
    run(async () => {
      const { status } = await client.ask('loginOtpVerify', { otp });
      // Returns the navigation as a function for `run` instead of navigating here.
      if (status === 'SUCCESS') return () => navigation.navigate('AccountAggregatorLinkedAccounts');
      toast.show('Something went wrong', 'long');
      // Also makes the Verify button inactive until a complete code is entered again.
      setOtp('');
      return undefined;
    });
  // `undefined` is allowed on purpose: a customer who has entered six digits can verify them even
  // if the reply about sending is still pending. Only a failed sending blocks the button.
  const type = otp.length === LENGTH && isSent !== false ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return (
    <ConsentFlowPage
      title="Verify OTP"
      subTitle={isSent ? 'An OTP has been shared on the registered mobile number.' : undefined}
      isBusy={isVerifying}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton text="Verify" type={isVerifying ? VynButtonTypes.LOADING : type} onPress={validateAAOtp} />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isSent === false ? (
          <ListError hasFailed header="We couldn’t send the OTP." description="">
            <VynButton text="Resend OTP" {...tinted} onPress={requestAAOtp} />
          </ListError>
        ) : (
          <CodeInputContainer
            id="AAVerifyOTP"
            type="otp"
            label="Enter OTP"
            value={otp}
            setValue={setOtp}
            codeLength={LENGTH}
            timer={60}
            resendAvailable
            onResend={requestAAOtp}
            onFulfill={Keyboard.dismiss}
            autoFocus={false}
            disabled={isVerifying}
            textContentType="oneTimeCode"
          />
        )}
        <VynText size="xxxs" color={THEME.text_gray}>
          Powered by FinVu, RBI licensed NBFC Account Aggregator
        </VynText>
      </ScrollView>
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
