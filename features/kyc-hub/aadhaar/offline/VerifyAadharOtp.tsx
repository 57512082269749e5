import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { InputField } from '../../../../ui/forms/InputField';
import { useCountdown } from '../../../../ui/useCountdown';
import { AadhaarSheet } from '../AadhaarSheet';
import { aadhaarFaults } from '../aadhaarFaults';
import { logPage } from '../logPage';
import { OtpPage } from '../OtpPage';
import { enterAadhar, enterAadharOtp } from './okycRequests';

const pageName = 'VerifyAadharOtp';
const SHARE_CODE_LENGTH = 4;

const sheets = {
  otpLimit: { ...aadhaarFaults.otpLimit, event: 'Action_VAOInvalidOtpRetry' },
  noService: { ...aadhaarFaults.noService, event: 'Action_VAORetry' },
  invalidNumber: { ...aadhaarFaults.invalidNumber, event: 'Action_RetryInvalidAadhar' },
  invalidCaptcha: {
    title: 'Enter a new captcha',
    text: 'You can’t use the same captcha again.',
    event: 'Action_RetryInvalidAadhar',
  },
};

/** Asks for the OTP and for a share code, which encrypts the applicant's Aadhaar data. */
export default function VerifyAadharOtp() {
  const navigation = useNavigation();
  const { left, isOver, restart } = useCountdown(10, { last: 1 });
  const [otp, setOtp] = useState('');
  const [shareCode, setShareCode] = useState('');
  const [wrong, setWrong] = useState<'otp' | 'shareCode' | null>(null);
  const { isBusy, run } = useTask();
  const [sheet, setSheet] = useState<keyof typeof sheets>('otpLimit');
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  useFocusEffect(() => logPage(pageName));

  const openSheet = (next: typeof sheet) => () => {
    setSheet(next);
    setIsSheetOpen(true);
  };
  const confirm = () =>
    run(() =>
      enterAadharOtp(
        navigation,
        { otp, shareCode },
        {
          420: openSheet('otpLimit'),
          424: () => setWrong('otp'),
          428: () => setWrong('shareCode'),
          503: openSheet('noService'),
        },
      ),
    );
  const resend = () => {
    restart();
    const outcomes = {
      200: () => {},
      422: openSheet('invalidNumber'),
      424: openSheet('invalidCaptcha'),
      500: 'Service unavailable',
      503: openSheet('noService'),
    };
    enterAadhar(navigation, pageName, outcomes, true);
  };
  const changeNumber = () => navigation.navigate('AadharNumber');

  return (
    <>
      <OtpPage
        otp={otp}
        onOtp={(code) => {
          setOtp(code);
          setWrong(null);
        }}
        isWrong={wrong === 'otp'}
        timer={left}
        canResend={isOver}
        onResend={resend}
        isComplete={shareCode.length === SHARE_CODE_LENGTH}
        isLoading={isBusy}
        onConfirm={confirm}
        onBack={changeNumber}
      >
        <InputField
          label="Share code"
          exampleText="Choose any 4 digits. This code protects your details on the way to the bank."
          value={shareCode}
          setValue={(text) => {
            setShareCode(text.replace(/\D/g, '').slice(0, SHARE_CODE_LENGTH));
            setWrong(null);
          }}
          keyboardType="number-pad"
          disabled={isBusy}
          letterSpacing={4}
          isError={wrong === 'shareCode'}
          errMsg="You can’t use this share code. Please choose another share code."
        />
      </OtpPage>
      <AadhaarSheet
        {...sheets[sheet]}
        isVisible={isSheetOpen}
        close={() => setIsSheetOpen(false)}
        onPress={changeNumber}
      />
    </>
  );
}
