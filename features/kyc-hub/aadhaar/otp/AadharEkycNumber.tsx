import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { analytics } from '../../../../platform/analytics';
import { useIsOffered } from '../../../../shared/kyc-hub/kycMethods';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { AadhaarSheet } from '../AadhaarSheet';
import { aadhaarFaults } from '../aadhaarFaults';
import { leadTo } from '../askAadhaar';
import { customerNumber, logPage } from '../logPage';
import { NumberPage } from '../NumberPage';
import { AADHAR_EKYC_DATA } from './AADHAR_EKYC_DATA';
import { sendCode } from './sendCode';

export default function AadharEkycNumber() {
  const navigation = useNavigation();
  const hasVisit = useIsOffered();
  const [aadharNumber, setAadharNumber] = useState('');
  const [conditionsAccepted, setConditionsAccepted] = useState(false);
  const { isBusy, run } = useTask();
  const [invalidAadhar, setInvalidAadhar] = useState(false);

  useFocusEffect(() => logPage('AadharEkycNumber'));

  const getOtp = () =>
    run(async () => {
      analytics.event('Action_AadharEkycGetOTP');
      AADHAR_EKYC_DATA.uid[0] = aadharNumber;
      AADHAR_EKYC_DATA.consent[0] = conditionsAccepted;
      await sendCode(navigation, {
        onSent: leadTo(navigation, 'VerifyEkycOtp'),
        onInvalidNumber: () => setInvalidAadhar(true),
        crashLog: 'Error in enterAadhaar in AadharEkycNumber',
      });
    });

  return (
    <>
      <NumberPage
        aadharNumber={aadharNumber}
        onNumber={setAadharNumber}
        conditionsAccepted={conditionsAccepted}
        onConsent={setConditionsAccepted}
        isLoading={isBusy}
        onConfirm={getOtp}
      >
        {hasVisit && (
          <UnderlineButton
            text="Aadhaar card not linked with phone number?"
            onPress={() => {
              analytics.event('Action_AadharNotLinked', customerNumber());
              navigation.navigate('AadharNotLinked');
            }}
          />
        )}
      </NumberPage>
      <AadhaarSheet
        isVisible={invalidAadhar}
        close={() => setInvalidAadhar(false)}
        {...aadhaarFaults.invalidNumber}
        event="Action_RetryInvalidEkycAadhar"
      />
    </>
  );
}
