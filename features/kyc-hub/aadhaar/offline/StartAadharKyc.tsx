import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { leadTo } from '../askAadhaar';
import { logPage } from '../logPage';
import { StartPage } from '../StartPage';
import { aadharStatusCheck } from './okycRequests';

/** Start page of the Aadhaar verification with a captcha, an OTP and a share code. */
export default function StartAadharKyc() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  useFocusEffect(() => logPage('StartAadharKyc'));

  const start = () =>
    run(() => aadharStatusCheck(navigation, 'StartAadharKyc', leadTo(navigation, 'AadharServerDown')));
  return (
    <StartPage
      title="Verify with Aadhaar"
      subTitle="The bank must check your identity before it gives you a card."
      steps={[
        'Enter your Aadhaar number and the captcha',
        'Enter the OTP sent to the mobile number linked to your Aadhaar',
        'Choose a 4-digit share code to protect your details',
      ]}
      isLoading={isBusy}
      onStart={start}
      onNotLinked={() => navigation.navigate('AadharNotLinked')}
    />
  );
}
