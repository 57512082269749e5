/*
 * Takes a second mobile number through two requests on the consent flow's client: the first asks
 * for an OTP to be sent to the number, the second submits the OTP that the customer types into the
 * sheet. Only after the second succeeds is the number written to the shared session, where the
 * other screens of the flow read it. A failure of either request shows a toast and leaves the
 * customer here to try again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';
import { toast } from '../../../platform/toast';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { BankOtpModal } from './BankOtpModal';

const tellWrong = () => toast.show('Something went wrong', 'long');

/**
 * Asks for another phone number that the bank may know, and verifies it. The number is only used while the customer
 * shares bank accounts.
 */
export default function AccountAggregatorAlternateMobileNumber() {
  const navigation = useNavigation();
  const client = useClient();
  const { isBusy, run } = useTask();
  const [mobileNumber, setMobileNumber] = useState('');
  const [errMsg, setErrMsg] = useState<string | null>(null);
  const [isOtpModalVisible, setIsOtpModalVisible] = useState(false);

  const onProceedPress = () => {
    const checked = checkMobileNumber({ mobileNumber });
    // Set before the early return, so each press replaces the message of the press before. The
    // input counts any value other than null as an error.
    setErrMsg(checked.errMsg);
    if (checked.isError) return;
    run(async () => {
      const { status } = await client.ask('mobileVerification', { mobileNumber });
      // The sheet opens only once the request has succeeded, so the customer isn't asked for an
      // OTP that wasn't sent.
      if (status === 'SUCCESS') setIsOtpModalVisible(true);
      else tellWrong();
      return undefined;
    });
  };
  const onConfirmPress = (otp: string) =>
    run(async () => {
      const { status } = await client.ask('mobileVerificationVerify', { otp });
      // The sheet closes whatever the answer is. After a failure the customer presses "Proceed"
      // again, which requests a new OTP for the number still in the input.
      setIsOtpModalVisible(false);
      if (status !== 'SUCCESS') {
        tellWrong();
        return undefined;
      }
      // Must stay after the status check, because the session should only hold a number that has
      // been verified. The input is disabled while the task runs, so `mobileNumber` is still the
      // number the OTP was requested for.
      client.session.mobileNumber = mobileNumber;
      // The navigation is handed to `run` as a function instead of being called here. The paths
      // that stay on this screen return undefined.
      return () => navigation.navigate('AccountAggregatorLinkedAccounts');
    });
  const registered = client.session.registeredMobileNumber || 'registered number.';
  return (
    <ConsentFlowPage
      title="Change Mobile Number"
      subTitle="Please provide mobile number linked to your bank accounts"
      isBusy={isBusy}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Proceed"
          type={isBusy && !isOtpModalVisible ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={onProceedPress}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <MobileInputContainer
          id="alternateAANumber"
          label="Mobile Number"
          value={mobileNumber}
          setValue={setMobileNumber}
          isError={errMsg !== null}
          errMsg={errMsg}
          disabled={isBusy}
        />
        <InfoNoteContainer
          text={`This mobile number will be used only for income verification.\nYour Quorvel will continue to be linked to ${registered}`}
        />
      </ScrollView>
      <BankOtpModal
        isVisible={isOtpModalVisible}
        close={() => setIsOtpModalVisible(false)}
        onConfirmPress={onConfirmPress}
        headerText={`Please enter the OTP sent to ${mobileNumber}`}
        codeInputType="Code"
        isBtnLoading={isBusy}
      />
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
});
