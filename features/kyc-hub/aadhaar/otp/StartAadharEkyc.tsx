import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { analytics } from '../../../../platform/analytics';
import { customerNumber, logPage } from '../logPage';
import { StartPage } from '../StartPage';

export default function StartAadharEkyc() {
  const navigation = useNavigation();
  useFocusEffect(() => logPage('StartAadharEkyc'));
  return (
    <StartPage
      title="Verify with Aadhaar"
      subTitle="The bank must check your identity before it gives you a card."
      steps={['Enter your Aadhaar number', 'Enter the OTP sent to the mobile number linked to your Aadhaar']}
      onStart={() => navigation.navigate('AadharEkycNumber')}
      onNotLinked={() => {
        analytics.event('Action_AadharNotLinked', customerNumber());
        navigation.navigate('AadharNotLinked');
      }}
    />
  );
}
