import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { useCountdown } from '../../../../ui/useCountdown';
import { AadhaarSheet } from '../AadhaarSheet';
import { aadhaarFaults } from '../aadhaarFaults';
import { logPage } from '../logPage';
import { OtpPage } from '../OtpPage';
import { checkCode, sendCode } from './sendCode';

const sheets = {
  otpLimit: { ...aadhaarFaults.otpLimit, event: 'Action_VAOEkycInvalidOtpRetry' },
  noService: { ...aadhaarFaults.noService, event: 'Action_VAOEkycRetry' },
  invalidNumber: { ...aadhaarFaults.invalidNumber, event: 'Action_RetryInvalidEkycAadhar' },
};

export default function VerifyEkycOtp() {
  const navigation = useNavigation();
  const { left, isOver, restart } = useCountdown(40, { last: 1 });
  const [otp, setOtp] = useState('');
  const { isBusy, run } = useTask();
  const [invalidOtp, setInvalidOtp] = useState(false);
  const [sheet, setSheet] = useState<keyof typeof sheets>('otpLimit');
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  useFocusEffect(() => logPage('VerifyEkycOtp'));

  const openSheet = (next: typeof sheet) => () => {
    setSheet(next);
    setIsSheetOpen(true);
  };
  const enterAadharOtp = () =>
    run(() =>
      checkCode(navigation, otp, {
        420: openSheet('otpLimit'),
        424: () => setInvalidOtp(true),
        503: openSheet('noService'),
      }),
    );
  const resendOtp = () => {
    restart();
    sendCode(navigation, {
      onInvalidNumber: openSheet('invalidNumber'),
      crashLog: 'Error in enterAadhaar in VerifyEkycOtp',
    });
  };
  const changeNumber = () => navigation.navigate('AadharEkycNumber');

  return (
    <>
      <OtpPage
        otp={otp}
        onOtp={(code) => {
          setOtp(code);
          setInvalidOtp(false);
        }}
        isWrong={invalidOtp}
        timer={left}
        canResend={isOver}
        onResend={resendOtp}
        isLoading={isBusy}
        onConfirm={enterAadharOtp}
        onBack={changeNumber}
      />
      <AadhaarSheet
        {...sheets[sheet]}
        isVisible={isSheetOpen}
        close={() => setIsSheetOpen(false)}
        onPress={changeNumber}
      />
    </>
  );
}
